/*
 * Pages through a leader's earnings and gives them out as one flat list. The last day of a page is
 * the cursor for the next, and an empty page ends the paging. Nothing is loaded for guests or
 * without a leader's id.
 */
import { infiniteQueryOptions, useInfiniteQuery, type InfiniteData } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { pagedLoads } from '@/core/query/pagedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useUserKey } from '@/core/session/currentUser'
import { apiFetchLeaderEarning } from '@/features/copy/leaders/api/leaderInfo'
import { EarningPeriods, type EarningRecord } from '../api/earnings'

const earningsOf = (leaderId: string, limit: number, period: EarningPeriods) =>
  infiniteQueryOptions({
    queryKey: QueryCacheKeys.leader.getLeaderEarning(leaderId, period),
    // `pageParam` is 0 for the first page and afterwards the `day` of the last record loaded.
    queryFn: ({ pageParam }) =>
      dataOr(apiFetchLeaderEarning(leaderId, limit, pageParam, period), []),
    initialPageParam: 0,
    // Only an empty page is the last one.
    getNextPageParam: (lastPage: EarningRecord[]) => lastPage.at(-1)?.day,
    // Pages of 30, 30 and 12 records read as one list of 72, in the order they were loaded.
    select: ({ pages }: InfiniteData<EarningRecord[]>) => pages.flat(),
  })

/** What a leader earned each day or month, the latest first. Guests aren't told. */
export function useCacheGetLeaderDailyEarning(
  leaderId = '',
  limit = 30,
  period = EarningPeriods.Daily,
) {
  const { isLogin } = useUserKey()
  const options = earningsOf(leaderId, limit, period)
  const enabled = isLogin && leaderId !== ''
  const query = useInfiniteQuery({ ...options, enabled })
  const { reload, loadNextPage, isLoadingMore } = pagedLoads(query, options.queryKey)
  // `isLoading` is false for a query that isn't enabled, so guests don't see an endless loading
  // state.
  return {
    leaderEarningHistory: query.data,
    refetchLeaderEarningHistory: async () => {
      // `enabled` only holds back the loads that React Query starts by itself. An explicit reload
      // has to ask for it again.
      if (enabled) await reload()
    },
    isLoadingLeaderEarningHistory: query.isLoading,
    fetchNextLeaderEarning: loadNextPage,
    isLoadingMore,
    /** Why there is nothing to show. */
    failure: useFailure(options.queryKey),
  }
}
