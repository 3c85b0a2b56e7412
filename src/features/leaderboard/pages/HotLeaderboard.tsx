import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '../api/rank'
import { hotOptions } from '../shared/tabs'
import { useCacheGetMainRank } from '../queries/rank'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { RankList } from '../shared/rows/RankList'

/** The traders that the service suggests. */
export function HotLeaderboard(page: LeaderboardPageProps) {
  const { rank, isLoading, fetchNextPage, isLoadingMore, ...load } = useCacheGetMainRank(
    hotOptions,
    useSignedInId(),
  )
  return (
    <RankList
      {...page}
      rank={rank}
      itemType="hot"
      scoreType={RankSortType.aProfit}
      empty={
        isLoading && page.currentTab === 'hot' ? (
          <LeaderboardEmptyView itemType="hot" {...load} />
        ) : null
      }
      fetchNextPage={fetchNextPage}
      isLoadingMore={isLoadingMore}
      contentContainerStyle={{ paddingTop: 10 }}
    />
  )
}
