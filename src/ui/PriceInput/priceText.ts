import type { CurrencyRecord } from '@/core/display/currency'
import { convertToBase, displayExactPrice } from '@/core/display/money'
import { withoutCommas } from '../shared/bareNumber'

/** A price in US dollars as the field shows it, in the user's currency. */
export const writePrice = (dollars: number, currency: CurrencyRecord) =>
  displayExactPrice(currency, dollars, true)

/** What the field shows, in US dollars; 0 for an empty one. */
export const dollarsOf = (price: string, currency: CurrencyRecord) =>
  Number(convertToBase([currency], withoutCommas(price), currency.symbol))
