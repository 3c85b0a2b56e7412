import { HIDE_SMALL_MIN_VALUE } from '@/core/config/constants'
import { isUnread } from '@/core/profiles/isUnread'
import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import type { AssetSort, KeySort, SortDirection } from '@/core/storage/usePreferences'

type Compare<T> = (a: T, b: T) => number

const collator = new Intl.Collator()

// A figure that the service left out counts as 0: "no order" between two rows would leave all unsorted.
const byFigure =
  <T>(figureOf: (row: T) => number | undefined): Compare<T> =>
  (a, b) =>
    (figureOf(a) ?? 0) - (figureOf(b) ?? 0)

const byText =
  <T>(textOf: (row: T) => string | undefined): Compare<T> =>
  (a, b) =>
    collator.compare(textOf(a) ?? '', textOf(b) ?? '')

const reverse =
  <T>(compare: Compare<T>): Compare<T> =>
  (a, b) =>
    compare(b, a)

/** Orders by the first comparison that tells two rows apart. */
const inTurn =
  <T>(...comparisons: Compare<T>[]): Compare<T> =>
  (a, b) => {
    for (const compare of comparisons) {
      const order = compare(a, b)
      if (order) return order
    }
    return 0
  }

/** A direction turns the first comparison only; those for equals stay as they are. */
const bothWays = <T>(compare: Compare<T>, ...forEquals: Compare<T>[]) => ({
  asc: inTurn(compare, ...forEquals),
  desc: inTurn(reverse(compare), ...forEquals),
})

type Orders<Sort extends string, T> = Record<Sort, Record<SortDirection, Compare<T>>>

const byExchange = byText<ProfileKeySummary>(key => key.exchange)
const byId = byText<ProfileKeySummary>(key => key.key_id)
const byTotal = byFigure<ProfileKeySummary>(key => key.total_value)
// Keys without a name come behind all others.
const byKeyName = inTurn<ProfileKeySummary>(
  (a, b) => Number(!a.key_name) - Number(!b.key_name),
  byText(key => key.key_name),
)

const keyOrders: Orders<KeySort, ProfileKeySummary> = {
  name: bothWays(byKeyName, byExchange, reverse(byTotal)),
  exchange: bothWays(byExchange, byKeyName, reverse(byTotal)),
  currentbalance: bothWays(byTotal, byExchange, byId),
  pnl: bothWays(
    byFigure(key => key.pnl),
    byExchange,
    byId,
  ),
}

// Short positions may have negative values: their size counts.
const bySize = <T>(figureOf: (row: T) => number | undefined) =>
  byFigure<T>(row => Math.abs(figureOf(row) ?? 0))
const byValue = bySize<ProfileAsset>(asset => asset.current_value)

const assetOrders: Orders<AssetSort, ProfileAsset> = {
  name: bothWays(byText(asset => asset.symbol)),
  investedAmount: bothWays(bySize(asset => asset.initial_value)),
  currentAmount: bothWays(byValue),
  pnl: bothWays(byFigure(asset => asset.pnl)),
  profit_rate: bothWays(byFigure(asset => asset.profit)),
}

const isLarge = (dollars: number) => Math.abs(dollars) > HIDE_SMALL_MIN_VALUE

/** The keys of a portfolio in the order that the user chose, which may be from another version. */
export function sortKeySummaries(
  keys: readonly ProfileKeySummary[] = [],
  sort: KeySort,
  direction: SortDirection,
  hidesSmall: boolean,
) {
  const compare = keyOrders[sort]?.[direction] ?? reverse(byTotal)
  return keys.filter(key => !hidesSmall || isUnread(key) || isLarge(key.total_value)).sort(compare)
}

/** Holdings and positions, of one key or of all, in the order that the user chose. */
export function sortAssets(
  assets: readonly ProfileAsset[] = [],
  sort: AssetSort,
  direction: SortDirection,
  hidesSmall: boolean,
) {
  const compare = assetOrders[sort]?.[direction] ?? reverse(byValue)
  return assets.filter(asset => !hidesSmall || isLarge(asset.current_value)).sort(compare)
}
