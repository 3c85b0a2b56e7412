import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query'
import { dataOr, recordOrThrow } from '@/core/http/results'
import { useLoad, usePagedLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiGetMyReferral, apiGetReferral, type ReferralPaymentRecord } from '../api/referral'

const detailsOf = (userId: string) =>
  queryOptions({
    queryKey: ['referral', userId],
    ...ofUser(userId, () => recordOrThrow(apiGetMyReferral())),
  })

/** The time of a page's last payment leads to the next page. One that was asked for already would do so for ever. */
function nextCursor(page: ReferralPaymentRecord[], asked: number[]) {
  const before = page.at(-1)?.timestamp
  return before && !asked.includes(before) ? before : undefined
}

const paymentsOf = (userId: string) =>
  infiniteQueryOptions({
    queryKey: ['referralList', userId],
    queryFn: ({ pageParam }) =>
      ofUser(userId, () => dataOr(apiGetReferral(pageParam), [])).queryFn(),
    enabled: userId !== '',
    initialPageParam: 0,
    getNextPageParam: (page, _pages, _before, asked) => nextCursor(page, asked),
    select: ({ pages }) => pages.flat(),
  })

/** What the user has from inviting friends, and the payments that it came in, the latest first. */
export function useCacheGetReferral() {
  const userId = useSignedInId()
  return {
    myReferral: useLoad(detailsOf(userId)),
    referralList: usePagedLoad(paymentsOf(userId)),
  }
}
