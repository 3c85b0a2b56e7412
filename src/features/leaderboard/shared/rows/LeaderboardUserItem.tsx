import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { RankSortType, RankType, type RankRecord } from '@/features/rankings/api/rank'
import { RankFollowButton } from './RankFollowButton'
import type { RankItemType } from './rankItemType'
import { RankRow } from './RankRow'

type Props = RankRecord & {
  itemType?: RankItemType
  rankType?: RankType
  scoreType?: RankSortType
  allTimeRankRatio?: number
}

/** What a row leaves free for the button that follows its trader. */
export const FOLLOW_ROOM = 20 + 20 + 10

/** A trader in a ranking, with the way to follow them. */
export function LeaderboardUserItem({
  itemType = 'user',
  rankType = RankType.AllTime,
  scoreType = RankSortType.profit,
  ...row
}: Props) {
  const { id = '', name, rank = 0, score, rank_change } = row
  const isOwn = useSignedInId() === id && id !== ''

  const open = () => {
    const properties = { id, rank, profit: score, rank_change, score_type: scoreType }
    if (isOwn) {
      sendEvent('leaderboard__userCard_pressed_mine', properties)
      navigate(SCREEN.ProfileMine)
    } else {
      sendEvent('leaderboard__userCard_pressed_other', properties)
      navigate(SCREEN.ProfileOther, { id, graphType: scoreType, graphPeriod: rankType })
    }
  }

  return (
    <RankRow
      {...row}
      itemType={itemType}
      scoreType={scoreType}
      isOwn={isOwn}
      onPress={open}
      button={!isOwn && <RankFollowButton id={id} name={name} />}
      buttonRoom={itemType === 'home_top' ? undefined : FOLLOW_ROOM}
    />
  )
}
