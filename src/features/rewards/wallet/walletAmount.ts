import { signOf, type Figure } from '@/core/display/decimals'
import { displayUSDBalance } from '@/core/display/money'
import { formatExactly } from '@/core/display/numbers'

/** Coins that are worth a dollar each. */
const DOLLARS = ['USD', 'USDC', 'USDT']

/** By how much the wallet changed, in the coin of the change; a dash if either isn't known. */
export function walletAmount(amount: Figure, coin?: string) {
  if (amount === undefined || amount === null || !coin) return '-'
  const size = DOLLARS.includes(coin) ? displayUSDBalance(amount) : formatExactly(amount)
  return `${signOf(size) > 0 ? '+' : ''}${size} ${coin}`
}
