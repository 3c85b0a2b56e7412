import type { CurrencyRecord } from '@/core/display/currency'
import { groupThousands } from '@/core/display/decimals'
import { displayPrice } from '@/core/display/money'

type Typed = { text: string; caret: number }

const NUMBER = /^\d{0,15}(\.\d{0,20})?$/
const IN_THOUSANDS = /^\d{1,3}(,\d{3})+(\.\d*)?$/
/** What a keypad with a comma gives, one key or two at once: the comma is its point. */
const DECIMALS = /^,\d{0,2}$/

const withoutCommas = (text: string) => text.replaceAll(',', '')

/** Where a text was changed, what came there and what went. */
function changeOf(before: string, after: string) {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start += 1
  let behind = 0
  while (behind < shorter - start && before.at(-1 - behind) === after.at(-1 - behind)) behind += 1
  const end = after.length - behind
  return {
    start,
    added: after.slice(start, end),
    removed: before.slice(start, before.length - behind),
    rest: after.slice(end),
  }
}

/** The decimals that a whole price is written with, and their point. */
function decimalsOf(whole: string, currency: CurrencyRecord) {
  const written = displayPrice({ ...currency, value: 1 }, whole, true)
  return written.includes('.') ? written.slice(written.indexOf('.')) : ''
}

/**
 * A price as its field shows it after each key: with commas between the thousands, and with the decimals
 * of its currency once a digit is there. `caret` is where the user goes on typing.
 */
export function typeTarget(before: string, typed: string, currency: CurrencyRecord): Typed {
  const { start, added, removed, rest } = changeOf(before, typed)
  const isDeletion = added === ''
  const unchanged = { text: before, caret: start }
  if (added.includes(',') && !DECIMALS.test(added) && !IN_THOUSANDS.test(added)) return unchanged

  let head = withoutCommas(typed.slice(0, start))
  // Commas come back by themselves: a key that took one has to take the digit before it.
  if (isDeletion && removed === ',') head = head.slice(0, -1)
  head += DECIMALS.test(added) ? added.replace(',', '.') : withoutCommas(added)
  // Zeros that were only there for their point go with it, or 250.00 would become 25,000.
  const isLeftOver = isDeletion && removed.includes('.') && Number(rest) === 0
  const [whole = '', decimals] = (head + (isLeftOver ? '' : withoutCommas(rest))).split('.')
  const number = decimals === undefined ? whole : `${whole}.${decimals}`
  if (!NUMBER.test(number)) return unchanged

  if (whole === '' && (decimals === undefined || (isDeletion && Number(decimals) === 0)))
    return { text: '', caret: 0 }
  const tidy = whole.replace(/^0+(?=\d)/, '') || '0'
  const grouped = groupThousands(tidy)
  const tail =
    decimals === undefined
      ? isDeletion || tidy === '0'
        ? ''
        : decimalsOf(tidy, currency)
      : `.${decimals}`

  // Behind as many digits as before, whatever zeros and commas have come or gone.
  let left = head.length + tidy.length - whole.length
  let caret = 0
  const text = grouped + tail
  for (; left > 0 && caret < text.length; caret += 1) if (text[caret] !== ',') left -= 1
  return { text, caret }
}
