/*
 * Checks with which series and period a graph opens: on someone else's profile from the ranking
 * the viewer came through, on the own one from storage.
 */
import { kvRemove, kvSetString } from '@/core/storage/store'
import {
  getMyGraphPeriod,
  getMyGraphType,
  getOtherGraphPeriod,
  getOtherGraphType,
} from './graphChoice'

// A ranking over 30 days by balance opens on 1000 when earnings are shown, but keeps its 30 when
// the series falls back to adjustProfit.
test.each([
  [undefined, undefined, true, 'pnl', '1000'],
  [undefined, undefined, false, 'adjustProfit', '1000'],
  ['profit', '7', true, 'profit', '7'],
  // Graphs have no period of one day.
  ['public', '1', true, 'profit', '1000'],
  ['aprofit', '90', true, 'adjustProfit', '90'],
  ['balance', '30', true, 'balance', '1000'],
  // The balance ranking shows no more of a balance than its owner does.
  ['balance', '30', false, 'adjustProfit', '30'],
])('from the ranking %p over %p, earnings shown: %p', (sort, days, showsEarnings, type, period) => {
  expect(getOtherGraphType(sort, showsEarnings)).toBe(type)
  expect(getOtherGraphPeriod(sort, days, showsEarnings)).toBe(period)
})

// An unknown type, a period that graphs lack and a removed type all end at the defaults, so stale
// storage cannot break the graph.
test('the own graph opens as it was left, and with profit of all time where that makes no sense', () => {
  kvSetString('MyGraphType', 'pnl')
  kvSetString('MyGraphPeriod', '90')
  expect([getMyGraphType(), getMyGraphPeriod()]).toEqual(['pnl', '90'])
  kvSetString('MyGraphType', 'foo')
  kvSetString('MyGraphPeriod', '1')
  expect([getMyGraphType(), getMyGraphPeriod()]).toEqual(['profit', '1000'])
  kvRemove('MyGraphType')
  expect(getMyGraphType()).toBe('profit')
})
