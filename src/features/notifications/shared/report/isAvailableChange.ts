import { Decimal } from 'decimal.js'
import type { CurrencyRecord } from '@/core/display/currency'
import { decimalOf, type Figure } from '@/core/display/decimals'

/** How exactly a change is looked at: as the currency's balances are written, to the hundredth at least. */
const decimalsOf = ({ balance_decimals }: CurrencyRecord) => Math.max(balance_decimals.small, 2)

/** Nothing, written as exactly as a change would have to be to count as one. */
export const noChange = (currency: CurrencyRecord) =>
  `${currency.unicode}${(0).toFixed(decimalsOf(currency))}`

/** Whether a day's earning, in US dollars, is more than nothing in the user's currency. */
export function isAvailableChange(earning: Figure, currency: CurrencyRecord) {
  if (!currency.value) return false
  const smallest = new Decimal(10).pow(-decimalsOf(currency))
  return decimalOf(earning).div(currency.value).abs().gte(smallest)
}
