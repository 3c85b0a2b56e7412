import { Decimal } from 'decimal.js'

/** A figure as the service sends it. */
export type Figure = number | string | null | undefined

/** A figure as a number; what is none counts as 0. */
export function numberOf(figure: Figure) {
  const number = Number(figure)
  return Number.isFinite(number) ? number : 0
}

/** A figure with all its digits: a text may have more than a number can hold. */
export function decimalOf(figure: Figure) {
  const number = numberOf(figure)
  return new Decimal(number && typeof figure === 'string' ? figure.trim() : number)
}

/** Whether a figure reads as more than nothing, as "0.00" doesn't. */
export function isSomething(written: string) {
  'worklet'
  return /[1-9]/.test(written)
}

/** Whether a written figure is up (1) or down (-1); what reads as nothing is neither (0). */
export function signOf(written: string) {
  'worklet'
  if (!isSomething(written)) return 0
  return written.includes('-') ? -1 : 1
}

/** "1234567.8912" as "1,234,567.8912", and "-0.00" as "0.00" */
export function groupThousands(number: string) {
  'worklet'
  if (!isSomething(number)) return number.replace('-', '')
  const point = number.indexOf('.')
  const firstDigit = number.startsWith('-') ? 1 : 0
  let grouped = number
  for (let at = (point < 0 ? number.length : point) - 3; at > firstDigit; at -= 3) {
    grouped = `${grouped.slice(0, at)},${grouped.slice(at)}`
  }
  return grouped
}

/** Rounds half away from zero unless told otherwise; every decimal asked for is written. */
export const writeDecimal = (
  number: Decimal,
  places: number,
  rounding: Decimal.Rounding = Decimal.ROUND_HALF_UP,
) => groupThousands(number.toFixed(places, rounding))

/** Writes what must not read as nothing: where only zeros would show, it goes on to the first digits. */
export function writeUnlessZero(
  number: Decimal,
  places: number,
  rounding: Decimal.Rounding = Decimal.ROUND_HALF_UP,
) {
  const isShown = number.isZero() || !number.toDecimalPlaces(places, rounding).isZero()
  const firstDigits = Math.min(1 - number.e, number.decimalPlaces())
  return writeDecimal(number, isShown ? places : firstDigits, rounding)
}
