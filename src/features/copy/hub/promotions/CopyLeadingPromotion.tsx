import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { serviceLinks } from '@/core/config/serviceLinks'
import { nowInSeconds } from '@/core/display/dates'
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { openIntercom } from '@/core/links/openWeb'
import { navigate } from '@/core/navigation/navigation'
import { together } from '@/core/query/useLoad'
import { useMyProfile } from '@/core/session/useMyProfile'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useQueryGetCopyLeaderJoin } from '@/features/copy/leaders/queries/leading'
import { textsOf } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { LinkRows } from '../shared/LinkRows'
import { LeadingBanner } from './LeadingBanner'
import { LeadingWaiting } from './LeadingWaiting'
import { readinessOf } from './readiness'
import { RoleBannerPlaceholder } from './RoleBanner'

const text = textsOf('CopyTrading.CopyLeadingPromotion')

const openGuide = () => {
  sendEvent('copytrading_tap__copyleading_info_pressed')
  navigate(SCREEN.GuideCopyLeading)
}
const openQuestions = () => {
  sendEvent('copytrading_tap__copyleading_faq_button_pressed')
  openIntercom(serviceLinks.copyTradingGuides)
}

/** For whoever has never led, or was never paid for it. */
export const CopyLeadingPromotion = () => (
  <View style={styles.page}>
    <Readiness />
    <View style={styles.links}>
      <LinkRows rows={[{ text: text('faq'), onPress: openGuide }]} />
      <LinkRows rows={[{ text: text('support'), onPress: openQuestions }]} />
    </View>
  </View>
)

/** Says nothing of the user's keys before all is known that speaks for or against them. */
function Readiness() {
  const known = together({
    exchanges: useAllExchanges(),
    profile: useMyProfile(),
    joinKeys: useQueryGetCopyLeaderJoin(),
  })
  return (
    <Loaded load={known} placeholder={<RoleBannerPlaceholder role="leader" />}>
      {({ exchanges, profile, joinKeys }) => {
        const keys = profile.key_summary
        const readiness = readinessOf({ exchanges, keys, joinKeys, now: nowInSeconds() })
        return (
          <>
            <LeadingBanner {...readiness} />
            {readiness.isWaiting && <LeadingWaiting />}
          </>
        )
      }}
    </Loaded>
  )
}

const styles = StyleSheet.create({
  page: { gap: spacing.spacing_30 },
  links: { gap: spacing.spacing_10 },
})
