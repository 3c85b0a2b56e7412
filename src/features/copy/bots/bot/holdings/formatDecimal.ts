import { Decimal } from 'decimal.js'
import { decimalOf, groupThousands, writeDecimal, type Figure } from '@/core/display/decimals'

type Value = Figure | Decimal
const toDecimal = (value: Value) => (Decimal.isDecimal(value) ? value : decimalOf(value))

/** A multiple. A small one keeps two digits, however small it is. */
export function formatDecimal(value: Value) {
  if (!value) return '0'
  const number = toDecimal(value)
  if (number.gt(10_000)) return writeDecimal(number, 0)
  if (number.gte(0) && number.lte(0.01)) return number.toPrecision(2, Decimal.ROUND_HALF_UP)
  return groupThousands(number.toDecimalPlaces(2, Decimal.ROUND_HALF_UP).toFixed())
}

/** How many times the second goes into the first; empty where either is missing or nothing. */
export function calculateDivForDisplay(numerator: Value, denominator: Value) {
  const [size, balance] = [toDecimal(numerator), toDecimal(denominator)]
  return size.isZero() || balance.isZero() ? '' : formatDecimal(size.div(balance))
}
