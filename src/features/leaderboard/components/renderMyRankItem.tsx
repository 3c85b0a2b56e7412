import type { RankFilter } from '../api/rank'
import type { OwnRank } from '../lib/ownRank'
import type { LeaderboardPageProps } from './leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'

/** The user's own place, for the top of a list in which it takes scrolling to be found. */
export const renderMyRankItem = (
  { isLogin, me, getName }: LeaderboardPageProps,
  ownRank: OwnRank | undefined,
  { period, sortType }: RankFilter,
) => (
  <LeaderboardUserItem
    {...ownRank}
    itemType="me"
    isLogin={isLogin}
    userId={me?.id}
    id={me?.id}
    name={getName()}
    thumbnail={me?.thumbnail}
    active_exchanges={me?.active_exchanges}
    flags={me?.flags}
    rankType={period}
    scoreType={sortType}
  />
)
