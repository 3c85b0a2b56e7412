import { numberOf } from '@/core/display/decimals'
import type { TokenDistributionEntry } from '@/core/profiles/profile'

export type SnsPortfolioToken = {
  token: string
  percent: number
  color: string
  isOther: boolean
  /** Where its arc ends, in percent of the ring. The rest has none. */
  end: number
}

const COLORS = ['#FF5B60', '#22C6FC', '#9A5AF5']

const shareOf = ({ percentage }: TokenDistributionEntry) => numberOf(percentage)

function endOf(place: number, share: number, sum: number, count: number) {
  if (sum > 100) return 100
  // Beside one that is nearly all, the others still get a tenth.
  return place === 0 && share > 90 && count > 1 ? 90 : sum
}

/** The three largest holdings, and all others as one. */
export function portfolioTokens(
  distribution: readonly TokenDistributionEntry[],
  other: { token: string; color: string },
): SnsPortfolioToken[] {
  const sorted = [...distribution].sort((a, b) => shareOf(b) - shareOf(a))
  let sum = 0
  const largest = sorted.slice(0, COLORS.length).map((entry, place): SnsPortfolioToken => {
    const share = shareOf(entry)
    sum += share
    return {
      token: entry.symbol,
      percent: Math.min(share, 100),
      color: COLORS[place]!,
      isOther: false,
      end: endOf(place, share, sum, sorted.length),
    }
  })
  const rest = sorted.slice(COLORS.length)
  if (rest.length === 0) return largest
  const percent = rest.reduce((total, entry) => total + shareOf(entry), 0)
  return [...largest, { ...other, percent, isOther: true, end: 0 }]
}
