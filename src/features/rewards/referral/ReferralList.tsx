/*
 * Builds the referral screen as one list: the payments are its rows, and everything else is its
 * header. The header holds the banner for new accounts, the invitation with its totals, and the
 * title that leads to the payments on their own. Three loads feed the screen, for the user's own
 * referral, the payments and the points, and a refresh asks for all of them.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { PageList } from '@/ui/PageList/PageList'
import { saidOnce } from '@/ui/PageList/saidOnce'
import { Pressable } from '@/ui/platform/Pressable'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import type { ReferralDetailsRecord } from '../api/referral'
import { usePoint } from '../queries/point'
import { useCacheGetReferral } from '../queries/referral'
import { ReferralBanner } from './ReferralBanner'
import { ReferralItem, ReferralItemPlaceholder, ReferralListTitleHeader } from './ReferralItem'
import { ReferralListBody } from './ReferralListBody'
import { ReferralListHeader } from './ReferralListHeader'

/** How to invite friends, and what that has brought. */
export function ReferralList() {
  const { myReferral, referralList } = useCacheGetReferral()
  // Needed here only for refreshing; the body of the invitation reads the points by itself.
  const point = usePoint()
  useLogEnterPage('Referral')
  // Takes the place of the list's own `refetch` below, so that a reload from the list renews the
  // header too. The promise is fulfilled once all three are.
  const refresh = () => Promise.all([myReferral, referralList, point].map(load => load.refetch()))
  // Asked below before each part of the header is drawn, so the parts about the referral and about
  // the payments can be left out separately.
  const shows = saidOnce(referralList, [myReferral])
  return (
    <PageList
      load={{ ...referralList, refetch: refresh }}
      idOf={({ username, timestamp }) => `${username} ${timestamp}`}
      renderItem={({ item }) => <ReferralItem {...item} />}
      header={
        <>
          <Banner />
          {shows(myReferral) && (
            <Loaded load={myReferral} isPart placeholder={<Invitation />}>
              {details => <Invitation details={details} />}
            </Loaded>
          )}
          {shows(referralList) && (
            <>
              <MyReferrals hasEarning={Boolean(referralList.data?.length)} />
              <ReferralListTitleHeader />
            </>
          )}
        </>
      }
      placeholder={<ReferralItemPlaceholder />}
      empty={<EmptyView text={getMessage('Referral.ReferralList.list.empty')} />}
      contentContainerStyle={phoneWide}
    />
  )
}

/** Without its details it has their room. */
const Invitation = ({ details }: { details?: ReferralDetailsRecord }) => (
  <>
    <ReferralListHeader details={details} />
    <ReferralListBody details={details} />
  </>
)

/** For who may still say who brought them. Nobody misses it while that isn't known. */
function Banner() {
  const { me } = useMe()
  // The wait matters: the banner decides on mounting whether it has anything to offer, and doesn't
  // look again. Mounted before the user is known, it would reckon with a creation time of 0 and
  // stay away for good.
  if (!me?.id) return null
  const { created_at, my_referral_code, used_referral_code } = me
  return (
    <ReferralBanner
      createdAt={created_at}
      myReferralCode={my_referral_code}
      usedReferralCode={used_referral_code}
    />
  )
}

/**
 * `hasEarning` is false both for an empty list and for one that hasn't loaded yet.
 */
function MyReferrals({ hasEarning }: { hasEarning: boolean }) {
  const { colors } = useAppTheme()
  const open = () => {
    // Sent for each press, also for one that leads nowhere because there are no payments to show.
    sendEvent('referral__my_referrals_click', { isHaveEarning: hasEarning })
    if (hasEarning) navigate(SCREEN.ReferralDetailList)
  }
  return (
    <Pressable focusInside activeOpacity={0.6} onPress={open} style={styles.title}>
      <Text font="bodyTitle">{getMessage('Referral.ReferralDetailList.title')}</Text>
      <View>
        <Icon name="caret-right" size={12} color={colors.Gray02} />
      </View>
    </Pressable>
  )
}

/**
 * The minimum height keeps the row easy to hit, though its text is lower.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    minHeight: 48,
    paddingHorizontal: spacing.spacing_20,
  },
})
