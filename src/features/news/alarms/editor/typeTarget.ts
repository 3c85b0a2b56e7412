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

type Change = ReturnType<typeof changeOf>

/** What a field holds after a change, without its commas: up to the caret, and behind it. */
function partsAfter(typed: string, { start, added, removed, rest }: Change) {
  let head = withoutCommas(typed.slice(0, start))
  // Commas come back by themselves: a key that took one has to take the digit before it.
  if (added === '' && removed === ',') head = head.slice(0, -1)
  head += DECIMALS.test(added) ? added.replace(',', '.') : withoutCommas(added)
  // Zeros that were only there for their point go with it, or 250.00 would become 25,000.
  const isLeftOver = added === '' && removed.includes('.') && Number(rest) === 0
  return { head, tail: isLeftOver ? '' : withoutCommas(rest) }
}

/** The decimals that a whole price is written with, and their point. */
function decimalsOf(whole: string, currency: CurrencyRecord) {
  const written = displayPrice({ ...currency, value: 1 }, whole, true)
  return written.includes('.') ? written.slice(written.indexOf('.')) : ''
}

/** The place in a text behind so many characters, its commas not counted. */
function placeBehind(count: number, text: string) {
  let place = 0
  for (let left = count; left > 0 && place < text.length; place += 1)
    if (text[place] !== ',') left -= 1
  return place
}

/**
 * A price as its field shows it after each key: with commas between the thousands, and with the decimals
 * of its currency once a digit is there. `caret` is where the user goes on typing.
 */
export function typeTarget(before: string, typed: string, currency: CurrencyRecord): Typed {
  const change = changeOf(before, typed)
  const { start, added } = change
  const isReadable = !added.includes(',') || DECIMALS.test(added) || IN_THOUSANDS.test(added)
  const { head, tail } = partsAfter(typed, change)
  const [whole = '', decimals] = (head + tail).split('.')
  const number = decimals === undefined ? whole : `${whole}.${decimals}`
  if (!isReadable || !NUMBER.test(number)) return { text: before, caret: start }

  const isDeletion = added === ''
  if (whole === '' && (decimals === undefined || (isDeletion && Number(decimals) === 0)))
    return { text: '', caret: 0 }
  const tidy = whole.replace(/^0+(?=\d)/, '') || '0'
  const usual = isDeletion || tidy === '0' ? '' : decimalsOf(tidy, currency)
  const text = groupThousands(tidy) + (decimals === undefined ? usual : `.${decimals}`)
  // Behind as many digits as before, whatever zeros have come or gone.
  return { text, caret: placeBehind(head.length + tidy.length - whole.length, text) }
}
