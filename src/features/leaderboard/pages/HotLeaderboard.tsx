import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '@/features/rankings/api/rank'
import { useCacheGetMainRank } from '@/features/rankings/queries/rank'
import { hotOptions } from '@/features/rankings/shared/options'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { RankList } from '../shared/rows/RankList'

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
