import { queryOptions } from '@tanstack/react-query'
import { dataOr, tellOfFailure } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiGetSubscriber, apiGetSubscribing } from '@/features/people/api/follows'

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
  const options = followListOf(useSignedInId(), pageType)
  return { ...useLoad(options), refetch: () => askOnce(options).then(() => {}, tellOfFailure) }
}
