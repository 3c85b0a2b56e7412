import type { LanguageCode } from '../../src/i18n/languages'
import { followingOf } from './follows'
import { keysOf } from './keys'
import { leadersOf } from './leaders'
import { ranking, resultOf, type Period, type Sort } from './performance'
import { activeExchanges, showsHistoryTo } from './profiles'
import { nameIn, users, type User } from './users'
import type { World } from './world'

/** What a row of any ranking tells beside who the trader is. */
export type Place = {
  userId: string
  rank: number
  rankChange: number
  value: number
  earning: number
}

export type Order = {
  period: Period
  sort: Sort
  /** Shows the adjusted profit, which puts the traders in the same order. */
  isAdjusted: boolean
  exchange?: string
  isOpenOnly?: boolean
}

/** The overall ranking. */
export const placesIn = (world: World, { isAdjusted, ...options }: Order): Place[] =>
  ranking(world, options).map(({ result, ...place }) => ({
    ...place,
    value: isAdjusted ? result.adjustedProfit : place.value,
    earning: options.sort === 'balance' ? 0 : result.earning,
  }))

const shownFollowed = 100

/** Who is compared with a user who follows others: the latest of them, and the user. */
export function circleOf(world: World, userId: string) {
  const followed = followingOf(world, userId).slice(-shownFollowed)
  return new Set(followed.length === 0 ? [] : [userId, ...followed.map(({ id }) => id)])
}

/** The places of a user's circle in the overall ranking, and behind them those followed who have none. */
export function circlePlaces(world: World, userId: string, order: Order): Place[] {
  const circle = circleOf(world, userId)
  const ranked = placesIn(world, order).filter(place => circle.has(place.userId))
  if (order.sort === 'balance') return ranked
  for (const place of [{ userId }, ...ranked]) circle.delete(place.userId)
  const unranked = [...circle].map((id): Place => {
    const { profit = 0, adjustedProfit = 0, earning = 0 } = resultOf(world, id, order.period) ?? {}
    const value = order.isAdjusted ? adjustedProfit : profit
    return { userId: id, rank: 0, rankChange: 0, value, earning }
  })
  return [...ranked, ...unranked]
}

export function rankRecord(world: World, place: Place, language: LanguageCode, viewer?: User) {
  const user = users(world).get(place.userId)!
  return {
    id: user.id,
    name: nameIn(language, user),
    rank: place.rank,
    rank_change: place.rankChange,
    thumbnail: user.thumbnail,
    created_at: user.createdAt,
    flags: user.flags,
    badges: user.badges,
    active_exchanges: activeExchanges(world, user.id),
    exchanges: [...new Set(keysOf(world, user.id).map(key => key.exchange))],
    copy_exchanges: [...new Set(leadersOf(world, user.id).map(leader => leader.exchange))],
    score: place.value,
    // Beside the percentage, the sum would give a private balance away.
    earn: showsHistoryTo(world, user, viewer) ? place.earning : 0,
  }
}
