import { Decimal } from 'decimal.js'

/** How many of a hundred trades were won and how many lost; nothing where there were none. */
export function winShare(won = 0, lost = 0) {
  if (won + lost <= 0) return undefined
  const win = new Decimal(won)
    .div(won + lost)
    .times(100)
    .toDecimalPlaces(0)
    .toNumber()
  return { win, loss: 100 - win }
}
