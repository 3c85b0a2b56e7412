/*
 * Puts the user's own row on top of a league's ranking when the rows below don't show it within
 * easy reach. Place and score come from the freshest record of the league at hand, and the row
 * carries a join button while the league can be joined from there. Joining fetches the league
 * again, which brings the new place into this row.
 */
import { useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { isOutOfSightAmong, ownRecord } from '@/features/leaderboard/shared/rows/ownRank'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { useCacheGetLeague } from '@/features/leagues/queries/leagues'
import { ROW_JOIN_ROOM, RowJoinButton } from '@/features/leagues/shared/join/RowJoinButton'
import { isJoinableFromRow } from '@/features/leagues/shared/leagueTime'
import type { RankRecord } from '@/features/rankings/api/rank'
import { useOverTime } from '@/ui/shared/useOverTime'
import { RankUserCardItem } from '../shared/RankUserCardItem'
import { useBoardRows } from '../shared/useBoardRows'

type Props = { league: LeagueRecord; rows: RankRecord[] }

/** The user's own place in a league where it takes scrolling to be found, or the way into the league. */
export function LeaguesLeaderboardHeaderItem({ league, rows }: Props) {
  const { id: leagueId = '' } = league
  const userId = useSignedInId()
  const { me, getName } = useMe()
  // For a signed-out user the first argument is false and the id empty, as there is no place of
  // their own to ask for.
  const { data, refetch } = useCacheGetLeague(userId !== '', leagueId, userId)
  const rowsOnScreen = useBoardRows()

  // The list of leagues has told the place already.
  const current = data?.id ? data : league
  // A rank of 0 stands for having no place yet, and the row is then drawn without a value.
  const { my_league_rank: rank = 0, my_league_score: score } = current
  // This hook has to stay above the early return, since React needs the same hooks in the same
  // order on every render.
  const isJoinable = useOverTime(() => isJoinableFromRow(current))
  if (!userId || !isOutOfSightAmong(rows, userId, rank, rowsOnScreen - 1)) return null
  // Rank, score and id come after the user's record and so win over what it holds. The button and
  // the room for it are spread in together or not at all.
  return (
    <RankUserCardItem
      {...ownRecord(me, getName())}
      id={userId}
      rank={rank}
      score={score}
      hasNoValue={rank === 0}
      leagueType="league"
      {...(isJoinable && {
        button: (
          <RowJoinButton
            league={current}
            event="league_list__item_join_league"
            onSuccess={() => void refetch()}
          />
        ),
        buttonRoom: ROW_JOIN_ROOM,
      })}
    />
  )
}
