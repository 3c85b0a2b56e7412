import { Decimal } from 'decimal.js'
import { decimalOf, groupThousands, writeDecimal, writeUnlessZero, type Figure } from './decimals'

/** Beyond this, either way, decimals say nothing. */
const isLarge = (value: Decimal) => value.abs().gt(10_000)

/** A quantity of an asset, cut to more decimals the dearer the asset is. */
export const displayAmount = (amount: Figure, referencePrice: Figure) =>
  writeUnlessZero(
    decimalOf(amount),
    amountDecimals(Math.abs(Number(referencePrice))),
    Decimal.ROUND_DOWN,
  )

function amountDecimals(price: number) {
  if (price >= 10_000) return 8
  if (price >= 1000) return 4
  return price >= 100 ? 3 : 2
}

/** A percentage without its sign. */
export function displayPercent(value: Figure) {
  const percent = decimalOf(value)
  return writeDecimal(percent, isLarge(percent) ? 0 : 2)
}

/** A leverage without its "x". */
export function displayLeverage(value: Figure) {
  const leverage = decimalOf(value)
  if (leverage.gt(0) && leverage.lte(0.01)) {
    const rounded = leverage.toSignificantDigits(3)
    return rounded.toFixed(2 - rounded.e)
  }
  return isLarge(leverage)
    ? writeDecimal(leverage, 0)
    : leverage.toDecimalPlaces(2, Decimal.ROUND_DOWN).toFixed()
}

/** A part of a time or a date: "07" */
export const twoDigits = (count: number) => String(count).padStart(2, '0')

/** A number with all its digits: "1,000.5", and never "1.2e-7". */
export const formatExactly = (value: Figure) => groupThousands(decimalOf(value).toFixed())

/** A plain number with at most two decimals. */
export const formatComma = (value: Figure) =>
  groupThousands(decimalOf(value).toDecimalPlaces(2).toFixed())
