import { displayAmount } from '@/core/display/numbers'
import type { ProfileAsset } from '@/core/profiles/profile'

/** A short position has a negative amount: it is written in brackets. */
export function amountText({ amount, current_price }: ProfileAsset) {
  const size = displayAmount(Math.abs(amount), current_price)
  return amount < 0 ? `(${size})` : size
}
