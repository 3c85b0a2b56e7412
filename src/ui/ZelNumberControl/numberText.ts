import Decimal from 'decimal.js'

const DECIMAL = /^-?\d*\.?\d*$/

/** The number in plain digits, however small or large: never 1e-7. */
export const plainText = (num: number) => new Decimal(num).toFixed()

/** What a typed text reads as: "", "-" and "." as 0, and what can't become a number as nothing. */
export function readNumber(text: string) {
  const num = DECIMAL.test(text) ? Number(text) || 0 : Infinity
  return Number.isFinite(num) ? num : undefined
}

/** A typed text as it stays in the field: "05" becomes "5", the unfinished "0." stays. */
export const tidyText = (text: string) => text.replace(/^(-?)0+(?=\d)/, '$1')

/** `num` and one step more, in exact decimals: 0.3 and -0.1 give 0.2. */
export const addExactly = (num: number, step: number) => new Decimal(num).plus(step).toNumber()

/** The nearest number within the bounds. Where they exclude each other, the upper one comes first. */
export function keepWithin(num: number, min?: number, max?: number) {
  if (max !== undefined && num >= max) return max
  return min !== undefined && num <= min ? min : num
}
