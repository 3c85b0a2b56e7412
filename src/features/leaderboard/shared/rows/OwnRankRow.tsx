import type { ComponentProps } from 'react'
import { useMe } from '@/core/session/useMe'
import { LeaderboardUserItem } from './LeaderboardUserItem'
import { hasOwnRank, ownRecord, useOwner } from './ownRank'

/** The signed-in user as a row of a ranking. */
export function OwnRow(place: ComponentProps<typeof LeaderboardUserItem>) {
  const { me, getName } = useMe()
  return <LeaderboardUserItem {...ownRecord(me, getName())} {...place} />
}

/** The user's own place among all traders. */
export function OwnRankRow({ itemType }: { itemType: 'all' | 'home_top' }) {
  const owner = useOwner()
  const { myProfile } = owner
  if (!hasOwnRank(owner)) return null
  return (
    <OwnRow
      itemType={itemType}
      rank={myProfile?.all_time_rank}
      score={myProfile?.all_time_score}
      earn={myProfile?.all_time_earn}
      allTimeRankRatio={myProfile?.all_time_rank_ratio}
    />
  )
}
