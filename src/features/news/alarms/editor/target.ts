import { Decimal } from 'decimal.js'
import type { CurrencyRecord } from '@/core/display/currency'
import { displayPrice } from '@/core/display/money'

/** A price in US dollars as the field shows it, in the user's currency. */
export const writeTarget = (dollars: number, currency: CurrencyRecord) =>
  displayPrice(currency, dollars, true)

/** What the field shows, in US dollars; 0 for an empty one. */
export const dollarsOf = (target: string, { value }: CurrencyRecord) =>
  new Decimal(target.replaceAll(',', '') || 0).times(value).toNumber()

/**
 * The target moved by a hundredth of the price, or by its own last digit where it would else stay as it is.
 * Nothing where none would be left of it.
 */
export function stepTarget(
  target: string,
  price: number,
  direction: 'decrease' | 'increase',
  currency: CurrencyRecord,
) {
  const moveBy = (dollars: Decimal) => {
    const moved = dollars.times(direction === 'increase' ? 1 : -1).plus(dollarsOf(target, currency))
    return moved.gt(0) ? writeTarget(moved.toNumber(), currency) : ''
  }
  const next = moveBy(new Decimal(price).div(100))
  const decimals = target.split('.')[1]?.length ?? 0
  const changed =
    next === target ? moveBy(new Decimal(10).pow(-decimals).times(currency.value)) : next
  return dollarsOf(changed, currency) > 0 ? changed : undefined
}
