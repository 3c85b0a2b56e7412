import { Decimal } from 'decimal.js'
import type { CurrencyRecord } from '@/core/display/currency'
import { displayExactPrice } from '@/core/display/money'

/** A price in US dollars as the field shows it, in the user's currency. */
export const writeTarget = (dollars: number, currency: CurrencyRecord) =>
  displayExactPrice(currency, dollars, true)

/** What the field shows, in US dollars; 0 for an empty one. */
export const dollarsOf = (target: string, { value }: CurrencyRecord) =>
  new Decimal(target.replaceAll(',', '') || 0).times(value).toNumber()

/** The target moved by a hundredth of the price; nothing where none would be left of it. */
export function stepTarget(
  target: string,
  price: number,
  direction: 'decrease' | 'increase',
  currency: CurrencyRecord,
) {
  const step = new Decimal(price).div(direction === 'increase' ? 100 : -100)
  const moved = step.plus(dollarsOf(target, currency))
  return moved.gt(0) ? writeTarget(moved.toNumber(), currency) : undefined
}
