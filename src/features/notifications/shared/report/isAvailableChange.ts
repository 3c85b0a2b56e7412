import { Decimal } from 'decimal.js'
import type { CurrencyRecord } from '@/core/display/currency'
import { decimalOf, type Figure } from '@/core/display/decimals'

const isBtc = ({ symbol }: CurrencyRecord) => symbol.toUpperCase() === 'BTC'

/** Nothing, written as exactly as a change would have to be to count as one. */
export const noChange = (currency: CurrencyRecord) =>
  `${currency.unicode}${isBtc(currency) ? '0.00000000' : '0.00'}`

/** Whether a day's earning, in US dollars, is more than nothing in the user's currency. */
export function isAvailableChange(earning: Figure, currency: CurrencyRecord) {
  if (!currency.value) return false
  const smallest = new Decimal(isBtc(currency) ? '0.00000001' : '0.01')
  return decimalOf(earning).div(currency.value).abs().gte(smallest)
}
