import { infiniteQueryOptions, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { pagedLoads } from '@/core/query/pagedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import type { OrderHistoryItem } from '@/features/portfolio/api/history'
import { apiFetchLeaderHistory, type HistoryType } from '../api/leaderInfo'

const historyOf = (viewerId: string, leaderId: string, limit: number, type?: HistoryType) =>
  infiniteQueryOptions({
    // Without a `type` it is the short list of the leader's page, which has pages of another length. A
    // leader may see more of it than the next account on this phone.
    queryKey: [...QueryCacheKeys.leader.getLeaderHistory(leaderId, type), viewerId],
    queryFn: ({ pageParam }) =>
      ofUser(viewerId, () =>
        dataOr(apiFetchLeaderHistory(leaderId, limit, pageParam), []),
      ).queryFn(),
    initialPageParam: 0,
    // Only an empty page is the last one.
    getNextPageParam: (lastPage: OrderHistoryItem[], pages: OrderHistoryItem[][]) =>
      lastPage.length > 0 ? pages.flat().length : undefined,
    select: ({ pages }: InfiniteData<OrderHistoryItem[]>) => pages.flat(),
    staleTime: 180_000,
    gcTime: 300_000,
  })

/** The orders and transfers of a leader, the latest first. Guests aren't told. */
export function useCacheGetLeaderHistory(leaderId = '', limit: number, type?: HistoryType) {
  const viewerId = useSignedInId()
  const options = historyOf(viewerId, leaderId, limit, type)
  const enabled = viewerId !== '' && leaderId !== ''
  const query = useInfiniteQuery({ ...options, enabled })
  const { reload, loadNextPage, ...paging } = pagedLoads(query, options.queryKey)
  return {
    history: query.data,
    refetch: async () => {
      if (enabled) await reload()
    },
    isLoading: query.isLoading,
    fetchNextPage: loadNextPage,
    ...paging,
    /** Why there is nothing to show. */
    failure: useFailure(options.queryKey),
  }
}

const LATEST = 4

/** The few rows that a leader's page shows. */
export const useLatestHistory = (leaderId?: string) => useCacheGetLeaderHistory(leaderId, LATEST)
