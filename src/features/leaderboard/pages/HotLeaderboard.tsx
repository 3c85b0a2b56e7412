import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '../api/rank'
import { useCacheGetMainRank } from '../queries/rank'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { RankList } from '../shared/rows/RankList'
import { hotOptions } from '../shared/tabs'

/** The traders that the service suggests. */
export const HotLeaderboard = (page: LeaderboardPageProps) => (
  <RankList
    {...page}
    load={useCacheGetMainRank(hotOptions, useSignedInId())}
    itemType="hot"
    scoreType={RankSortType.aProfit}
    contentContainerStyle={{ paddingTop: 10 }}
  />
)
