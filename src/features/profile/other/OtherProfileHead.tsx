import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import type { UserProfile } from '@/core/session/profile'
import { spacing } from '@/core/theme/theme'
import { PrivacyBlur } from '@/ui/PrivacyBlur/PrivacyBlur'
import { HeaderButtons } from '../shared/buttons/HeaderButtons'
import { Header } from '../shared/header/Header'
import { HeaderTitle } from '../shared/header/HeaderTitle'
import { BlurRemovalGuide } from './BlurRemovalGuide'
import { NoPortfolio } from './NoPortfolio'

type Props = {
  id: string
  profile: UserProfile
  isMe: boolean
  isManager: boolean
  isBlur: boolean
}

/** Who somebody is, and how their portfolio does as a whole. */
export function OtherProfileHead({ id, profile, isMe, isManager, isBlur }: Props) {
  const isGuest = useSignedInId() === ''
  const hasPortfolio = Boolean(profile.key_summary?.length)
  return (
    <View style={styles.head}>
      <HeaderTitle id={id} name={profile.name} />
      <Header {...profile} id={id} isMe={isMe} isExistExchange={hasPortfolio} />
      <HeaderButtons {...profile} id={id} isMe={isMe} isManager={isManager} isBlur={isBlur} />
      {!hasPortfolio && <NoPortfolio />}
      {hasPortfolio && isBlur && (
        <View style={styles.hidden}>
          <PrivacyBlur
            isOn
            look="chart"
            height={220}
            guide={!isGuest && <BlurRemovalGuide privacy_level={profile.privacy_level} />}
          >
            {null}
          </PrivacyBlur>
          <PrivacyBlur isOn height={250}>
            {null}
          </PrivacyBlur>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { gap: spacing.spacing_15 },
  hidden: { gap: spacing.spacing_15, paddingHorizontal: spacing.spacing_10 },
})
