import { decimalOf, type Figure } from '@/core/display/decimals'

/** How many of a hundred trades were won and how many lost; nothing where there were none. */
export function winShare(won: Figure, lost: Figure) {
  const trades = decimalOf(won).plus(decimalOf(lost))
  if (trades.lte(0)) return undefined
  const win = decimalOf(won).div(trades).times(100).toDecimalPlaces(0).toNumber()
  return { win, loss: 100 - win }
}
