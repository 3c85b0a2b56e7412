import { RankSortType } from '../api/rank'
import { hotOptions } from '../shared/tabs'
import { useCacheGetMainRank } from '../queries/rank'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { RankList } from '../shared/rows/RankList'

/** The traders that the service suggests. */
export function HotLeaderboard(props: LeaderboardPageProps) {
  const { currentTab, userId } = props
  const { rank, isLoading, fetchNextPage, isLoadingMore } = useCacheGetMainRank(hotOptions, userId)
  return (
    <RankList
      {...props}
      rank={rank}
      itemType="hot"
      scoreType={RankSortType.aProfit}
      empty={isLoading && currentTab === 'hot' ? <LeaderboardEmptyView itemType="hot" /> : null}
      fetchNextPage={fetchNextPage}
      isLoadingMore={isLoadingMore}
      contentContainerStyle={{ paddingTop: 10 }}
    />
  )
}
