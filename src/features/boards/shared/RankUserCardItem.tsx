import type { ReactNode } from 'react'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { RankRow } from '@/features/leaderboard/shared/rows/RankRow'
import { RankSortType, type RankRecord } from '@/features/rankings/api/rank'
import { boardFilterOf, type BoardKind } from './boardFilters'

type Props = RankRecord & {
  /** The board that the row stands on: it decides what a press opens. */
  leagueType: BoardKind
  scoreType?: RankSortType
  /** On the board of copy leaders, whose ids are not those of users. */
  isMineLeader?: (id: string) => boolean
  hasNoValue?: boolean
  /** Stands in place of the score, and takes so much of the row. */
  button?: ReactNode
  buttonRoom?: number
}

/** A trader on one of the boards. */
export function RankUserCardItem({
  leagueType,
  scoreType = RankSortType.profit,
  isMineLeader,
  hasNoValue = false,
  button,
  buttonRoom,
  ...record
}: Props) {
  const { id = '', name, thumbnail, rank = 0, rank_change, score } = record
  const userId = useSignedInId()
  const isOwn = leagueType !== 'copyLeaders' && userId !== '' && userId === id

  const log = (whose: string) => {
    const properties = { id, rank, profit: score, rank_change, score_type: scoreType }
    sendEvent(`leaderboard__userCard_pressed_${whose}`, properties)
  }
  const openLeader = () => {
    log(leagueType)
    if (isMineLeader?.(id)) navigate(SCREEN.LeaderControl, { id, type: 'leader_detail' })
    else navigate(SCREEN.CopyLeader, { id, name, thumbnail })
  }
  const openTrader = () => {
    log(`${leagueType}_${isOwn ? 'mine' : 'other'}`)
    if (isOwn) navigate(SCREEN.ProfileMine)
    else navigate(SCREEN.ProfileOther, { id, ...(leagueType === 'main' && graphOfMainBoard()) })
  }

  return (
    <RankRow
      {...record}
      itemType={leagueType === 'league' ? 'league' : 'user'}
      scoreType={scoreType}
      isOwn={isOwn}
      onPress={leagueType === 'copyLeaders' ? openLeader : openTrader}
      hasNoValue={hasNoValue || button !== undefined}
      button={button}
      buttonRoom={buttonRoom}
    />
  )
}

/** A profile shows by its graph what the main board is sorted by. */
function graphOfMainBoard() {
  const { sortType, period } = boardFilterOf('main')
  const isProfit = sortType === RankSortType.profit
  return { graphType: isProfit ? 'profit' : 'balance', graphPeriod: period }
}
