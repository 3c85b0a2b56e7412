/*
 * Lists the referral payments from the cached query under a row of titles, and leaves loading,
 * failure and refetching to the shared page list.
 */
import { useLogEnterPage } from '@/core/telemetry/events'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useCacheGetReferral } from '../queries/referral'
import { ReferralItem, ReferralItemPlaceholder, ReferralListTitleHeader } from './ReferralItem'

/** The payments that the referral screen has loaded, alone. */
export function ReferralDetailList() {
  // A friend may have several payments, so a row's id joins the name and the time.
  const { data, failure, refetch } = useCacheGetReferral().referralList
  useLogEnterPage('My Referrals')
  return (
    <PageList
      load={{ data, failure, refetch }}
      idOf={({ username, timestamp }) => `${username} ${timestamp}`}
      renderItem={({ item }) => <ReferralItem {...item} />}
      header={<ReferralListTitleHeader />}
      placeholder={<ReferralItemPlaceholder />}
      contentContainerStyle={phoneWide}
    />
  )
}
