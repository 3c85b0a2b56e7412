/*
 * Checks which rows a portfolio's list consists of, when its blocks start closed, and what is said
 * of a key. The builders cast partial records to the full types, so a case names just the fields
 * that matter to it. Where the rows need a sort, `asGiven` hides nothing, while a function
 * returning an empty list hides everything.
 */
import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import { KeySort } from '@/core/storage/usePreferences'
import { sortKeySummaries } from '../sorting'
import { isNewestKey, keyNotesOf } from './keyState'
import { rowsOfAssets, rowsOfKeys, startsCollapsed } from './portfolioRows'

const asset = (symbol: string, more: Partial<ProfileAsset> = {}) =>
  ({ key_id: 'k', symbol, amount: 1, wallet: 'Spot', ...more }) as ProfileAsset
const summary = (key_id: string, assets?: ProfileAsset[]) =>
  ({ key_id, assets }) as ProfileKeySummary
/**
 * Returns a copy because the sort takes a readonly list and must give back a mutable one.
 */
const asGiven = (assets: readonly ProfileAsset[] = []) => [...assets]

test('what looks alike within a key is drawn nevertheless', () => {
  // The third differs from the second by its sign alone. The first and the last agree in every
  // field, so their ids have to be made distinct afterwards.
  const alike = [
    asset('BTC'),
    asset('BTC', { wallet: 'Futures' }),
    asset('BTC', { wallet: 'Futures', amount: -1 }),
    asset('BTC'),
  ]
  for (const rows of [
    rowsOfAssets([summary('k', alike)], asGiven),
    rowsOfKeys([summary('k', alike)], () => true, asGiven),
  ]) {
    expect(rows.filter(({ type }) => type === 'asset')).toHaveLength(4)
    // Counts all rows, so the ids of heads, titles and notes must not clash either.
    expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length)
  }
})

test('a closed key keeps its notes, an open one without assets says so', () => {
  const rows = rowsOfKeys([summary('a', [asset('BTC')]), summary('b')], id => id === 'b', asGiven)
  expect(rows.map(({ type }) => type)).toEqual(['key', 'notes', 'key', 'empty', 'notes'])
})

test('what is hidden as small is not said to be missing', () => {
  const keys = [summary('k', [asset('BTC')])]
  const small = { type: 'empty', isAllSmall: true }
  // Without any key there is nothing to tell hidden from absent, and `rowsOfKeys` settles on
  // small.
  expect(rowsOfKeys([], () => true, asGiven)).toMatchObject([small])
  expect(
    rowsOfKeys(
      keys,
      () => true,
      () => [],
    )[1],
  ).toMatchObject(small)
  expect(rowsOfAssets(keys, () => [])).toMatchObject([small])
  // Here the list was empty before sorting, so nothing can have been hidden.
  expect(rowsOfAssets([summary('k')], asGiven)).toMatchObject([{ isAllSmall: false }])
})

test('of a key that is still being connected nobody says that it is empty or small', () => {
  const unread = { ...summary('k', []), is_first_time: true, total_value: 0 }
  // A total of 0 would be filtered out as small; the key stays only because it counts as unread.
  const shown = sortKeySummaries([unread], KeySort.CurrentBalance, 'desc', true)
  expect(rowsOfKeys(shown, () => true, asGiven).map(({ type }) => type)).toEqual(['key', 'notes'])
  expect(rowsOfAssets([unread], asGiven).map(({ type }) => type)).toEqual(['notes'])
})

const many = (count: number) => Array.from({ length: count }, () => asset('BTC'))
// A single key stays open even with 50 assets. Two keys with 5 + 5 = 10 are just within the limit,
// 11 are over it, and three keys are too many even when empty.
test.each([
  [[summary('a', many(50))], false],
  [[summary('a', many(5)), summary('b', many(5))], false],
  [[summary('a', many(11)), summary('b')], true],
  [[summary('a'), summary('b'), summary('c')], true],
])('case %#: the blocks start closed: %p', (keys, isClosed) =>
  expect(startsCollapsed(keys)).toBe(isClosed),
)

/**
 * In seconds, as `created_at` is.
 */
const daysAgo = (days: number) => Date.now() / 1000 - days * 86_400
/**
 * A key in order by default. It has no `pro_ip_status`, which isn't the same as `NOT_SET` and asks
 * for no update.
 */
const key = (more: Partial<ApiKeyRecord> = {}) =>
  ({
    key_id: 'k',
    exchange: 'okex',
    is_active: true,
    ip_status: IPStatus.SET,
    ...more,
  }) as ApiKeyRecord

// The last column joins the names of the notes that are true, in the order in which `keyNotesOf`
// returns them. The two upbit cases lie one day either side of 275 days.
test.each([
  ['of another', true, undefined, 'isConnecting'],
  ['in order', false, key(), ''],
  ['broken while it connects', true, key({ is_active: false }), 'isBroken'],
  [
    'connecting, without a permission',
    true,
    key({ missing_permissions: ['read'] }),
    'isConnecting needsUpdate',
  ],
  ['without addresses', false, key({ ip_status: IPStatus.NOT_SET }), 'needsUpdate'],
  [
    'with the fixed addresses only',
    false,
    key({ ip_status: IPStatus.NOT_SET, pro_ip_status: IPStatus.SET }),
    '',
  ],
  ['without the fixed addresses', false, key({ pro_ip_status: IPStatus.NOT_SET }), 'needsUpdate'],
  ['about to end', false, key({ exchange: 'upbit', created_at: daysAgo(276) }), 'needsUpdate'],
  ['good for long', false, key({ exchange: 'upbit', created_at: daysAgo(274) }), ''],
])('a key %s', (_what, isConnecting, record, notes) => {
  const said = Object.entries(keyNotesOf(isConnecting, record)).filter(([, isSaid]) => isSaid)
  expect(said.map(([name]) => name).join(' ')).toBe(notes)
})

// 9 and 9.5 minutes are both under the limit of 600 seconds, so `old` fails only for not being the
// latest. `late` is the latest of its list, but at 660 seconds too old.
test('only the latest key is new, and not for long', () => {
  const minutesAgo = (minutes: number) => daysAgo(minutes / 1440)
  const old = key({ key_id: 'old', created_at: minutesAgo(9.5) })
  const latest = key({ key_id: 'latest', created_at: minutesAgo(9) })
  expect(isNewestKey('latest', [old, latest])).toBe(true)
  expect(isNewestKey('old', [old, latest])).toBe(false)
  expect(isNewestKey('late', [key({ key_id: 'late', created_at: minutesAgo(11) })])).toBe(false)
  expect(isNewestKey('latest', undefined)).toBe(false)
})
