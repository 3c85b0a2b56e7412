import { compareString } from '@/core/display/utilities'
import type { CoinPriceRecord } from '../api/prices'

export enum MarketSort {
  SortByTokenName = 'sort_by_token_name',
  SortByVolume = 'sort_by_volume',
  SortByPriceDesc = 'sort_by_price_desc',
  SortByPriceAsc = 'sort_by_price_asc',
  SortByProfitRateDesc = 'sort_by_profit_rate_desc',
  SortByProfitRateAsc = 'sort_by_profit_rate_asc',
}

type Compare = (a: CoinPriceRecord, b: CoinPriceRecord) => number

const ORDERS: Record<MarketSort, Compare> = {
  [MarketSort.SortByTokenName]: (a, b) => compareString(a.symbol, b.symbol),
  [MarketSort.SortByVolume]: (a, b) => b.volume_24 - a.volume_24,
  [MarketSort.SortByPriceDesc]: (a, b) => b.price - a.price,
  [MarketSort.SortByPriceAsc]: (a, b) => a.price - b.price,
  [MarketSort.SortByProfitRateDesc]: (a, b) => b.change_24 - a.change_24,
  [MarketSort.SortByProfitRateAsc]: (a, b) => a.change_24 - b.change_24,
}

/** Tokens that are equal stay in the service's order. */
export const sortTokens = (tokens: CoinPriceRecord[], sort: MarketSort) =>
  [...tokens].sort(ORDERS[sort])

/** The order that a press on a heading gives: its first one, or the other one where that is in use. */
export const nextSort = (current: MarketSort, first: MarketSort, other: MarketSort) =>
  current === first ? other : first
