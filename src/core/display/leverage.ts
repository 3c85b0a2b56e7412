import { Decimal } from 'decimal.js'
import { decimalOf, type Figure } from './decimals'
import { displayLeverage } from './numbers'

/** An asset or an open position of an exchange key. */
type Holding = { symbol: string; amount: number; current_price: number }

const worthOf = ({ amount, current_price }: Holding) =>
  decimalOf(amount).times(decimalOf(current_price))

function leverageOf(positions: readonly Holding[], balance: Decimal) {
  if (balance.isZero()) return 0
  const size = positions.reduce(
    (sum, position) => sum.plus(worthOf(position).abs()),
    new Decimal(0),
  )
  return size.div(balance).toNumber()
}

/** How many times its balance the positions of a key are worth ("2x"); empty when something is missing. */
export function getLeverageText(
  exchange?: string,
  assets?: readonly Holding[],
  balance?: Figure,
  positions?: readonly Holding[],
) {
  if (!exchange || !assets || !positions || decimalOf(balance).isZero()) return ''
  if (exchange !== 'bitmex') {
    return `${displayLeverage(leverageOf(positions, decimalOf(balance)))}x`
  }

  // BitMEX holds two margins; each carries the positions that are settled in it.
  const marginOf = (currency: string, isSettledInIt: (symbol: string) => boolean) => {
    const margin = assets.find(({ symbol }) => symbol === currency)
    const settled = positions.filter(({ symbol }) => isSettledInIt(symbol))
    const leverage = margin ? leverageOf(settled, worthOf(margin)) : 0
    return leverage ? `${currency}(${displayLeverage(leverage)}x)` : ''
  }
  const tether = marginOf('USDT', symbol => symbol.includes('USDT'))
  const bitcoin = marginOf('XBT', symbol => symbol.endsWith('USD'))
  return (tether && `${tether} `) + bitcoin
}
