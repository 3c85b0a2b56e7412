import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '../api/rank'
import { hotOptions } from '../shared/tabs'
import { useCacheGetMainRank } from '../queries/rank'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { RankList } from '../shared/rows/RankList'

/** The traders that the service suggests. */
export function HotLeaderboard(page: LeaderboardPageProps) {
  const { rank, isLoading, failure, refetch, ...paging } = useCacheGetMainRank(
    hotOptions,
    useSignedInId(),
  )
  return (
    <RankList
      {...page}
      {...paging}
      rank={rank}
      itemType="hot"
      scoreType={RankSortType.aProfit}
      empty={
        isLoading && page.currentTab === 'hot' ? (
          <LeaderboardEmptyView itemType="hot" failure={failure} refetch={refetch} />
        ) : null
      }
      contentContainerStyle={{ paddingTop: 10 }}
    />
  )
}
