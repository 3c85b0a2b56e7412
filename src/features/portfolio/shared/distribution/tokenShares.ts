/*
 * Reduces a token list to at most six shares: the five largest, then one sum of what remains.
 */
import { numberOf } from '@/core/display/decimals'
import type { TokenDistributionEntry } from '@/core/profiles/profile'

/**
 * The palette needs a colour for each of these places; raising the number alone would leave tokens
 * without one.
 */
const MOST = 5
const PALETTE = ['#14B67E', '#95D8FF', '#6D44D1', '#FFD731', '#D0D0D0']

/** The largest tokens of a portfolio, and what all others come to. */
export function tokenShares(
  distribution: readonly TokenDistributionEntry[] = [],
  others: { symbol: string; color: string },
) {
  // Sorts a copy, as sort works in place and the list belongs to the caller.
  const sorted = [...distribution].sort((a, b) => numberOf(b.percentage) - numberOf(a.percentage))
  const shares = sorted.slice(0, MOST).map(({ symbol, logo, percentage, color_code }, at) => ({
    symbol,
    logo,
    value: numberOf(percentage),
    color: color_code || PALETTE[at]!,
  }))
  const rest = sorted.slice(MOST)
  // Percentages may be text, and adding those unconverted would join them: 5 and 8 must give 13,
  // not 58.
  const value = rest.reduce((sum, { percentage }) => sum + numberOf(percentage), 0)
  return rest.length > 0 ? [...shares, { ...others, value, logo: undefined }] : shares
}
