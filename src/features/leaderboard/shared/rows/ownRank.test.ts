import type { UserProfile } from '@/core/profiles/profile'
import {
  RankSortType as Sort,
  RankType as Period,
  type RankFilter,
} from '@/features/rankings/api/rank'
import { countRows, getMyRankFromProfile, isOutOfSight, isOwnRowOutOfSight } from './ownRank'

const profile: UserProfile = {
  balance_rank: 12,
  total_value: 5000,
  profit_summary: {
    1: { rank: 3, profit: 1.5, adjusted_profit: 0.5, earning: 70 },
    30: { rank: null, profit: 9, adjusted_profit: 8, earning: 200 },
    1000: { rank: 6, profit: 120, adjusted_profit: 80, earning: 900 },
  },
}

test.each<[RankFilter, UserProfile, object | undefined]>([
  [{ sortType: Sort.profit, period: Period.Daily }, profile, { rank: 3, score: 1.5, earn: 70 }],
  [{ sortType: Sort.aProfit }, profile, { rank: 6, score: 80, earn: 900 }],
  [{ sortType: Sort.balance, period: Period.Weekly }, profile, { rank: 12, score: 5000, earn: 0 }],
  // Not ranked over this period, which still is a place to show.
  [{ sortType: Sort.profit, period: Period.Monthly }, profile, { rank: 0, score: 9, earn: 200 }],
  [{ sortType: Sort.aProfit }, { id: '7' }, { rank: 0, score: 0, earn: 0 }],
  [{ sortType: Sort.profit, period: Period.Weekly }, profile, undefined],
  [{ sortType: Sort.balance }, {}, undefined],
])('by %j the own place is told by the profile', (filter, profile, ownRank) => {
  expect(getMyRankFromProfile({ userId: '7', myProfile: profile }, filter)).toEqual(ownRank)
  expect(getMyRankFromProfile({ userId: '', myProfile: profile }, filter)).toBeUndefined()
})

test.each([
  [844, 56, 104, 10],
  [842, 56, 104, 10],
  [841, 56, 104, 9],
  [844, 56, 344, 6],
])('of a screen of %d, %d for tabs and %d for more leave %d rows', (height, tabs, more, rows) =>
  expect(countRows(height, tabs, more)).toBe(rows),
)

test.each([
  [0, true],
  [10, false],
  [11, true],
])('with ten rows on the screen, place %d is out of sight: %p', (rank, isOut) =>
  expect(isOutOfSight(rank, 10)).toBe(isOut),
)

test.each([
  ['missing', [{ id: '1', rank: 1 }], true],
  ['unranked', [{ id: '7' }], false],
  ['the tenth', [{ id: '7', rank: 10 }], false],
  ['the eleventh', [{ id: '7', rank: 11 }], true],
])('with ten rows on the screen, an own row that is %s is out of sight: %p', (_name, rows, isOut) =>
  expect(isOwnRowOutOfSight(rows, '7', 10)).toBe(isOut),
)
