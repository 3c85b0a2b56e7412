import { hasOwnRank, ownRecord } from './ownRank'
import type { LeaderboardPageProps } from '../leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'

export type OwnRankProps = 'isLogin' | 'me' | 'getName' | 'myProfile'
type Props = Pick<LeaderboardPageProps, OwnRankProps> & { itemType: 'all' | 'home_top' }

/** The user's own place among all traders. */
export function OwnRankRow({ itemType, ...owner }: Props) {
  const { isLogin, me, getName, myProfile } = owner
  if (!hasOwnRank(owner)) return null
  return (
    <LeaderboardUserItem
      {...ownRecord(me, getName())}
      itemType={itemType}
      isLogin={isLogin}
      userId={me?.id}
      rank={myProfile?.all_time_rank}
      score={myProfile?.all_time_score}
      earn={myProfile?.all_time_earn}
      allTimeRankRatio={myProfile?.all_time_rank_ratio}
    />
  )
}
