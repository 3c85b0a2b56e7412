import { useIsFocused } from '@react-navigation/native'
import { queryOptions, type QueryKey } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import {
  apiFetchBookmarkedCopyLeader,
  apiFetchCopyLeaderRank,
  type CopyLeaderRankRecord,
  type RankFilter,
  type RankType,
} from '@/features/rankings/api/rank'
import { pagedRanking, useRanking } from '@/features/rankings/queries/rank'

const rankingOf = (queryKey: QueryKey, period?: RankType, exchange?: string) => ({
  ...pagedRanking(queryKey, offset => apiFetchCopyLeaderRank(period, exchange, offset)),
  // Only an empty page ends this ranking.
  getNextPageParam: (lastPage: CopyLeaderRankRecord[], pages: CopyLeaderRankRecord[][]) =>
    lastPage.length > 0 ? pages.flat().length : undefined,
  staleTime: 3 * MINUTE,
})

const leaderboardOf = (userId: string, period: RankType, exchange: string) => ({
  ...rankingOf(QueryCacheKeys.rank.getCopyLeaderboard(userId, period, exchange), period, exchange),
  refetchInterval: false as const,
  gcTime: 5 * MINUTE,
})

const favoritesOf = (userId: string, exchange: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.rank.getBookmarkedLeader(userId, exchange),
    queryFn: () => dataOr(apiFetchBookmarkedCopyLeader(exchange), []),
    gcTime: 0,
  })

/** The copy leaders by profit. While only the favourites are shown, nothing is asked for. */
export const useInfiniteQueryGetCopyLeaderboard = (
  period: RankType,
  exchange = '',
  isOnlyFavorite = false,
) => useRanking(leaderboardOf(useSignedInId(), period, exchange), !isOnlyFavorite)

/** The copy leaders on a board that is looked at for longer: it reloads by itself while its screen is in view. */
export const useInfiniteQueryGetCopyLeaderRank = (filter: RankFilter, exchange = '') =>
  useRanking(
    {
      ...rankingOf(
        QueryCacheKeys.rank.getCopyLeaderRank(filter, exchange),
        filter.period,
        exchange,
      ),
      refetchInterval: 3 * MINUTE,
    },
    useIsFocused(),
  )

/** The user's favourites among them. */
export function useQueryGetBookmarkedCopyLeaderboard(exchange = '', enabled = true) {
  const load = useLoad({
    ...favoritesOf(useSignedInId(), exchange),
    enabled,
    // Lets go of the last answer: by the next time other leaders may be marked.
    subscribed: enabled,
  })
  return { ...load, isLoading: load.data === undefined }
}
