import type { RankFilter } from '../../api/rank'
import { ownRecord, type OwnRank } from './ownRank'
import type { LeaderboardPageProps } from '../leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'

/** The user's own place, for the top of a list in which it takes scrolling to be found. */
export const renderMyRankItem = (
  { isLogin, me, getName }: LeaderboardPageProps,
  ownRank: OwnRank | undefined,
  { period, sortType }: RankFilter,
) => (
  <LeaderboardUserItem
    {...ownRecord(me, getName())}
    {...ownRank}
    itemType="me"
    isLogin={isLogin}
    userId={me?.id}
    rankType={period}
    scoreType={sortType}
  />
)
