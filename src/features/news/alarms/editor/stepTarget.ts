import { Decimal } from 'decimal.js'
import type { CurrencyRecord } from '@/core/display/currency'
import { dollarsOf, writePrice } from '@/ui/PriceInput/priceText'

/** The target moved by a hundredth of the price; nothing where none would be left of it. */
export function stepTarget(
  target: string,
  price: number,
  direction: 'decrease' | 'increase',
  currency: CurrencyRecord,
) {
  const step = new Decimal(price).div(direction === 'increase' ? 100 : -100)
  const moved = step.plus(dollarsOf(target, currency))
  return moved.gt(0) ? writePrice(moved.toNumber(), currency) : undefined
}
