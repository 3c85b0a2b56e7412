import { Decimal } from 'decimal.js'

/**
 * A copier's balance as a part of the leader's, cut behind its first digit that isn't 0; nothing for one
 * that isn't smaller, or while either balance is unknown.
 */
export function balanceRatioText(copierBalance = 0, leaderBalance = 0) {
  if (!copierBalance || !leaderBalance) return undefined
  const ratio = new Decimal(copierBalance).div(leaderBalance)
  return ratio.lt(1) ? ratio.toSignificantDigits(1, Decimal.ROUND_DOWN).toFixed() : undefined
}
