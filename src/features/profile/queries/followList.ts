import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr, tellOfFailure } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { askOnce } from '@/core/query/reload'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiGetSubscriber, apiGetSubscribing } from '../api/follows'

/** Whom the user follows, or who follows the user. */
export type PageType = 'Subscribing' | 'Subscriber'

const followListOf = (userId: string, pageType: PageType) =>
  queryOptions({
    queryKey: ['followList', pageType, userId],
    ...ofUser(userId, () =>
      dataOr(pageType === 'Subscriber' ? apiGetSubscriber(userId) : apiGetSubscribing(userId), []),
    ),
    // Whoever was unfollowed stays in the list until it is opened anew.
    staleTime: Infinity,
    gcTime: 0,
  })

export function useFollowList(pageType: PageType) {
  const query = followListOf(useSignedInId(), pageType)
  const { data } = useQuery(query)
  return {
    /** Unknown until the answer is there. */
    users: data,
    failure: useFailure(query.queryKey),
    reload: () => askOnce(query).then(() => {}, tellOfFailure),
  }
}
