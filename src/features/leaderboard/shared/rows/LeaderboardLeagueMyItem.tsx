import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { ROW_JOIN_ROOM, RowJoinButton } from '@/features/leagues/shared/join/RowJoinButton'
import { isJoinableFromRow } from '@/features/leagues/shared/leagueTime'
import { useOverTime } from '@/ui/shared/useOverTime'
import { FOLLOW_ROOM } from './LeaderboardUserItem'
import { ownRecord } from './ownRank'
import { RankRow } from './RankRow'

type Props = {
  league: LeagueRecord
  /** Runs after the user has joined. */
  leagueRefetch: () => void
}

/** The user's own place in a league, or the way into it while they may still join. */
export function LeaderboardLeagueMyItem({ league, leagueRefetch }: Props) {
  const { me, getName } = useMe()
  const isJoinable = useOverTime(() => isJoinableFromRow(league))
  if (!me) return null
  const { my_league_rank: rank = 0, my_league_score: score } = league

  const open = () => {
    sendEvent('leaderboard__userCard_pressed_main_mine', { id: me.id, rank, profit: score })
    navigate(SCREEN.ProfileMine)
  }

  return (
    <RankRow
      {...ownRecord(me, getName())}
      created_at={me.created_at}
      itemType="league"
      rank={rank}
      score={score}
      isOwn
      onPress={open}
      hasNoValue={rank === 0 || isJoinable}
      button={
        isJoinable && (
          <RowJoinButton
            league={league}
            event="leaderboard_league_user_item_join"
            onSuccess={leagueRefetch}
          />
        )
      }
      buttonRoom={isJoinable ? ROW_JOIN_ROOM : FOLLOW_ROOM}
    />
  )
}
