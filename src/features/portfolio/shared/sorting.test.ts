/*
 * Checks the order of keys and assets, and what is left out as small. The cases go through the
 * first comparison, the ones that settle ties, and the fallback for an unknown sort.
 */
import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import { AssetSort, KeySort } from '@/core/storage/usePreferences'
import { sortAssets, sortKeySummaries } from './sorting'

const key = (key_id: string, exchange: string, more: Partial<ProfileKeySummary> = {}) =>
  ({ key_id, exchange, key_name: key_id, total_value: 0, pnl: 0, ...more }) as ProfileKeySummary
const unnamed = key('unnamed', 'upbit', { key_name: '' })
const named = [key('beta', 'binance'), unnamed, key('alpha', 'okx')]
/**
 * Given with okx first, so the expected order can't come from leaving equals as they were. The
 * exchange decides, and still rises when the names fall.
 */
const twins = ['okx', 'binance'].map(exchange => key(exchange, exchange, { key_name: 'twin' }))
const rich = ['b', 'a'].map(id => key(id, 'okx', { total_value: 10 }))
/**
 * One value on the limit of 5, one just above it, and a debt whose size is over it.
 */
const values = [
  key('five', 'okx', { total_value: 5 }),
  key('above', 'okx', { total_value: 5.01 }),
  key('debt', 'okx', { total_value: -6 }),
]

// The unknown sort is asked for as rising, yet gives 5.01, 5, -6: the fallback is the highest
// total first, whatever the direction.
test.each([
  ['names, the unnamed last', named, KeySort.Name, 'asc', ['alpha', 'beta', 'unnamed']],
  ['names turned round', named, KeySort.Name, 'desc', ['unnamed', 'beta', 'alpha']],
  ['one name', twins, KeySort.Name, 'desc', ['binance', 'okx']],
  ['exchanges', named, KeySort.Exchange, 'asc', ['beta', 'alpha', 'unnamed']],
  ['equal balances', rich, KeySort.CurrentBalance, 'desc', ['a', 'b']],
  ['an unknown sort', values, 'risk' as KeySort, 'asc', ['above', 'five', 'debt']],
] as const)('keys by %s', (_what, keys, sort, direction, order) => {
  // The list passed in may be shared, so sorting must leave it untouched.
  const before = [...keys]
  expect(sortKeySummaries(keys, sort, direction, false).map(({ key_id }) => key_id)).toEqual(order)
  expect(keys).toEqual(before)
})

/**
 * BTC is a short position: by size its -50 comes first, but by PNL its -10 comes last. ADA lacks
 * two figures.
 */
const assets = [
  { symbol: 'ETH', current_value: 20, initial_value: 4, pnl: 3 },
  { symbol: 'BTC', current_value: -50, initial_value: -9, pnl: -10 },
  { symbol: 'ADA', current_value: 5 },
  { symbol: 'XRP', current_value: 6, initial_value: 7, pnl: 3 },
] as ProfileAsset[]

test.each([
  [AssetSort.CurrentAmount, 'desc', 'BTC ETH XRP ADA'],
  [AssetSort.Name, 'asc', 'ADA BTC ETH XRP'],
  [AssetSort.InvestedAmount, 'desc', 'BTC XRP ETH ADA'],
  // None counts as 0, and equals stay as they come.
  [AssetSort.PNL, 'desc', 'ETH XRP ADA BTC'],
  [AssetSort.PNL, 'asc', 'BTC ADA ETH XRP'],
  ['risk' as AssetSort, 'asc', 'BTC ETH XRP ADA'],
] as const)('assets by %s, %s', (sort, direction, order) =>
  expect(sortAssets(assets, sort, direction, false).map(({ symbol }) => symbol)).toEqual(
    order.split(' '),
  ),
)

// `five` and ADA are exactly 5 and go, while `debt` at -6 and BTC at -50 stay.
test('5 dollars are small, either way', () => {
  const shown = sortKeySummaries(values, KeySort.Name, 'asc', true)
  expect(shown.map(({ key_id }) => key_id)).toEqual(['above', 'debt'])
  expect(sortAssets(assets, AssetSort.Name, 'asc', true)).toHaveLength(3)
  expect(sortAssets(undefined, AssetSort.Name, 'asc', true)).toEqual([])
})
