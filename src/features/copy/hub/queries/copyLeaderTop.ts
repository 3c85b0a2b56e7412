/*
 * Loads the ranking of copy leaders and hands out its first places, under one cache entry for all
 * readers.
 */
import { queryOptions } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { apiFetchCopyLeaderRank, type CopyLeaderRankRecord } from '@/features/rankings/api/rank'

const PLACES = 10

const copyLeaderTop = queryOptions({
  queryKey: QueryCacheKeys.rank.getTopCopyLeaders(),
  queryFn: () => dataOr(apiFetchCopyLeaderRank(), []),
  // Runs on what is read and not on what is stored: the cache keeps the whole ranking. A shorter
  // one comes through as it is.
  select: (leaders: CopyLeaderRankRecord[]) => leaders.slice(0, PLACES),
  staleTime: 5 * SECOND,
  gcTime: 3 * MINUTE,
})

/** The best copy leaders of all time. */
export function useCacheGetCopyLeaderTop() {
  const load = useLoad(copyLeaderTop)
  // An empty list counts as loaded, but a failure without data still reads as loading here.
  return { ...load, topTenLeaders: load.data, isLoading: !load.data }
}
