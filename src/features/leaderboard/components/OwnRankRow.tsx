/*
 * Builds one leaderboard row from the user's record and profile, or nothing when `hasOwnRank` says
 * there is no place to show. Name, picture and exchanges come from the record's side, rank, score
 * and earnings from the profile.
 */
import type { LeaderboardPageProps } from './leaderboardPage'
import { LeaderboardUserItem } from './LeaderboardUserItem'

/**
 * Names the page props that the row depends on, so that `Pick` can leave out the rest.
 */
export type OwnRankProps = 'isLogin' | 'me' | 'getName' | 'myProfile'
type Owner = Pick<LeaderboardPageProps, OwnRankProps>

/** Only those who have connected an exchange have a place among all traders. */
export const hasOwnRank = ({ isLogin, me, myProfile }: Owner) =>
  isLogin && Boolean(me && myProfile?.key_summary?.length)

/** The user's own place among all traders. */
export function OwnRankRow({ itemType, ...owner }: Owner & { itemType: 'all' | 'home_top' }) {
  // `itemType` is split off first, so `owner` can go whole to the check.
  const { isLogin, me, getName, myProfile } = owner
  if (!hasOwnRank(owner)) return null
  return (
    <LeaderboardUserItem
      itemType={itemType}
      isLogin={isLogin}
      userId={me?.id}
      id={me?.id}
      name={getName()}
      thumbnail={me?.thumbnail}
      active_exchanges={me?.active_exchanges}
      flags={me?.flags}
      rank={myProfile?.all_time_rank}
      score={myProfile?.all_time_score}
      earn={myProfile?.all_time_earn}
      allTimeRankRatio={myProfile?.all_time_rank_ratio}
    />
  )
}
