import { Decimal } from 'decimal.js'
import { decimalOf } from '@/core/display/decimals'
import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'

const earningsOf = (assets: readonly ProfileAsset[]) =>
  assets.reduce((sum, { pnl }) => sum.plus(decimalOf(pnl)), new Decimal(0))

/**
 * What a key has earned in US dollars, and how much that is of what was put in, in percent. There is
 * no rate where more was taken out of a key than had been put in.
 */
export function keyEarningsOf({
  total_value,
  assets = [],
}: Pick<ProfileKeySummary, 'total_value' | 'assets'>) {
  const earnings = earningsOf(assets)
  // What a margin position earns isn't part of the total.
  const earned = earningsOf(assets.filter(({ is_margin }) => !is_margin))
  const invested = decimalOf(total_value).minus(earned)
  const rate = () => {
    if (earnings.isZero() || !total_value) return 0
    return invested.gt(0) ? earnings.div(invested).times(100).toNumber() : undefined
  }
  return { earnings: earnings.toNumber(), rate: rate() }
}
