/** How many decimals a kind of figure has below 1 and from 1 upward. */
export type CurrencyDecimals = { small: number; default: number }

/** A currency that amounts can be shown in; the service gives every amount in US dollars. */
export type CurrencyRecord = {
  symbol: string
  name: string
  /** The sign before an amount. */
  unicode: string
  /** What one unit is worth in US dollars. */
  value: number
  is_fiat: boolean
  is_stable: boolean
  price_decimals: CurrencyDecimals
  balance_decimals: CurrencyDecimals
  circle_decimals: CurrencyDecimals
}

export const DEFAULT_CURRENCY: CurrencyRecord = {
  symbol: 'USD',
  name: 'US Dollar',
  unicode: '$',
  value: 1,
  is_fiat: true,
  is_stable: true,
  price_decimals: { small: 8, default: 2 },
  balance_decimals: { small: 2, default: 2 },
  circle_decimals: { small: 0, default: 1 },
}
