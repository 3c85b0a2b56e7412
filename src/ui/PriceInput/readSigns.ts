export type Habits = {
  /** The phone writes "1,5" for one and a half. */
  isCommaPoint: boolean
  /** The number was copied with commas between its thousands, as this app writes them. */
  isCopied: boolean
  /** What the price is likely to be near to, or 0. */
  near: number
  /** What stood in the field before anybody typed, written 67,412.00; 0 for an empty one. */
  old: number
}

const LAST_SIGN = /^(.*)([.,])(\d*)$/
const IN_THOUSANDS = /^[1-9]\d{0,2}([.,])\d{3}(\1\d{3})*$/

/** Whether the only sign of "67.412" parts thousands: `number` is what it is otherwise. */
function partsThousands(sign: string, number: number, habits: Habits) {
  const { isCommaPoint, isCopied, near, old } = habits
  if (!isCommaPoint) return sign === ','
  // Either sign can be either there: some keyboards have no comma, and whoever saw 67,412.00 may write like that.
  // What is nearer was meant.
  const likely = sign === ',' ? old : near
  if (likely > 0) return number * Math.sqrt(1000) < likely
  return sign === '.' || isCopied
}

/**
 * A typed price with a point before its decimals and no other sign; nothing where its signs make no sense.
 * In "3.000,5" and "1.234.567" they say by themselves which of them part thousands.
 */
export function readSigns(typed: string, habits: Habits) {
  const [, whole = '', sign, decimals = ''] = LAST_SIGN.exec(typed) ?? []
  if (!sign) return typed
  const isParted = IN_THOUSANDS.test(whole)
  const digits = isParted ? whole.replace(/[.,]/g, '') : whole
  if (/[.,]/.test(digits)) return undefined

  const number = `${digits}.${decimals}`
  const canPart = decimals.length >= 3 && Number(digits) > 0 && (isParted || digits.length <= 3)
  const isParting = isParted ? whole.includes(sign) : partsThousands(sign, Number(number), habits)
  return canPart && isParting ? digits + decimals : number
}
