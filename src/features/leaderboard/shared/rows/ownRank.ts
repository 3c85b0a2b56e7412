import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { use, useState } from 'react'
import { deviceInfo } from '@/core/device/deviceInfo'
import { hasFigures } from '@/core/profiles/isUnread'
import type { UserProfile } from '@/core/profiles/profile'
import { useSignedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import {
  RankSortType,
  RankType,
  type RankFilter,
  type RankRecord,
} from '@/features/rankings/api/rank'
import {
  LEADERBOARD_HEADER_HEIGHT,
  NAV_TITLE_HEIGHT,
  USER_ITEM_HEIGHT,
} from '@/features/rankings/shared/layout'

/** The signed-in user, as far as known; without an id, a guest. */
export type Owner = { userId: string; me?: MeRecord; myProfile?: UserProfile }

export function useOwner(): Owner {
  const { me } = useMe()
  const { myProfile } = useMyProfile()
  return { userId: useSignedInId(), me, myProfile }
}

/** Only those who have connected an exchange, which has been read, have a place among all traders. */
export const hasOwnRank = ({ userId, me, myProfile }: Owner) =>
  userId !== '' && me !== undefined && hasFigures(myProfile?.key_summary)

/** The user as a row of any ranking shows them; their place and score depend on which it is. */
export const ownRecord = (me: MeRecord = {}, name?: string): RankRecord => ({
  id: me.id,
  name,
  thumbnail: me.thumbnail,
  active_exchanges: me.active_exchanges,
  flags: me.flags,
})

export type OwnRank = { rank: number; score: number; earn: number }

const RANKED_PERIODS: (string | undefined)[] = [RankType.Daily, RankType.Monthly, RankType.AllTime]

/** The user's own place in the overall ranking; nothing where the service doesn't tell it. */
export function getMyRankFromProfile(
  { userId, myProfile: profile }: Owner,
  { sortType, period = RankType.AllTime }: RankFilter,
): OwnRank | undefined {
  if (!userId || !profile || Object.keys(profile).length === 0) return undefined
  if (sortType === RankSortType.balance) {
    return { rank: profile.balance_rank ?? 0, score: profile.total_value ?? 0, earn: 0 }
  }
  if (!RANKED_PERIODS.includes(period)) return undefined
  const {
    rank,
    profit = 0,
    adjusted_profit = 0,
    earning = 0,
  } = profile.profit_summary?.[period] ?? {}
  return {
    rank: rank ?? 0,
    score: sortType === RankSortType.aProfit ? adjusted_profit : profit,
    earn: earning,
  }
}

/** How many ranking rows show at once beside the bars and what else the page needs. */
export const countRows = (
  screenHeight: number,
  tabBarHeight: number,
  allowance: number,
  rowHeight = USER_ITEM_HEIGHT,
) =>
  Math.round(
    (screenHeight - NAV_TITLE_HEIGHT - allowance - tabBarHeight - LEADERBOARD_HEADER_HEIGHT) /
      rowHeight,
  )

/** How many ranking rows show at once on the screen as it was when the page was first drawn. */
export function useRowsOnScreen(allowance: number, rowHeight?: number) {
  const tabBarHeight = use(BottomTabBarHeightContext) ?? 0
  const [rows] = useState(() =>
    countRows(deviceInfo.screenHeight(), tabBarHeight, allowance, rowHeight),
  )
  return rows
}

/** Whether a place in a ranking, 0 for none, takes scrolling to be seen. */
export const isOutOfSight = (rank: number, rowsOnScreen: number) =>
  rank === 0 || rank > rowsOnScreen

/** The same in a list that may hold only those whom the user follows: among them the user stands higher up. */
export const isOutOfSightAmong = (
  rows: RankRecord[],
  userId: string,
  rank: number,
  rowsOnScreen: number,
) =>
  isOutOfSight(rank, rowsOnScreen) && !rows.slice(0, rowsOnScreen).some(({ id }) => id === userId)

/** Whether the user's own row, which a list may lack, takes scrolling to be seen. */
export function isOwnRowOutOfSight(rows: RankRecord[], userId: string, rowsOnScreen: number) {
  const own = rows.find(({ id }) => id === userId)
  return !own || (own.rank ?? 0) > rowsOnScreen
}
