import type { CurrencyRecord } from '@/core/display/currency'
import { groupThousands } from '@/core/display/decimals'
import { displayPrice } from '@/core/display/money'
import { bareNumber, isInThousands, withoutCommas } from '../shared/bareNumber'

/** A price as its field shows it. */
export type WrittenPrice = {
  text: string
  /** Its point is a comma that was typed, and parts thousands once three digits stand behind it. */
  hasComma?: boolean
  /** All of it is selected: what is typed takes its place. */
  isSelected?: boolean
}

const NUMBER = /^\d{0,15}(\.\d{0,20})?$/
const WITH_COMMA = /^\d*,\d*$/
const THREE_DECIMALS = /[1-9]\d*\.\d{3}/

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

/** What was added, with a point where its decimals begin; nothing where its commas make no sense. */
function withPoint(added: string, typed: string, isCommaPoint: boolean) {
  const hasThousands = [added, typed].some(isInThousands)
  if (hasThousands && !(isCommaPoint && added.startsWith(','))) return withoutCommas(added)
  return !added.includes(',') || WITH_COMMA.test(added) ? added.replace(',', '.') : undefined
}

/** What a field holds after a change, without its commas: up to the caret, and behind it. */
function partsAfter(typed: string, { start, added, removed, rest }: ReturnType<typeof changeOf>) {
  let head = withoutCommas(typed.slice(0, start))
  // Commas come back by themselves: a key that took one has to take the digit before it.
  if (added === '' && removed === ',') head = head.slice(0, -1)
  // Zeros that were only there for their point go with it, or 250.00 would become 25,000.
  const isLeftOver = added === '' && removed.includes('.') && Number(rest) === 0
  return { head: head + added, tail: isLeftOver ? '' : withoutCommas(rest) }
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
 * of its currency once a digit is there. `caret` is where the user goes on typing. On a phone that writes
 * "1,5" a typed comma `isCommaPoint` for good.
 */
export function typePrice(
  before: WrittenPrice,
  input: string,
  currency: CurrencyRecord,
  isCommaPoint = false,
): WrittenPrice & { caret: number } {
  const typed = bareNumber(input)
  const change = changeOf(before.isSelected ? '' : before.text, typed)
  const added = withPoint(change.added, typed, isCommaPoint)
  const refused = { ...before, caret: change.start }
  if (added === undefined) return refused
  const parts = partsAfter(typed, { ...change, added })

  const isCommaTyped = !isCommaPoint && (before.hasComma || change.added.startsWith(','))
  const isParting = isCommaTyped && THREE_DECIMALS.test(parts.head + parts.tail)
  const head = isParting ? parts.head.replace('.', '') : parts.head

  const [whole = '', decimals] = (head + parts.tail).split('.')
  const number = decimals === undefined ? whole : `${whole}.${decimals}`
  if (!NUMBER.test(number)) return refused

  const isDeletion = added === ''
  if (whole === '' && (decimals === undefined || (isDeletion && Number(decimals) === 0)))
    return { text: '', caret: 0 }
  const tidy = whole.replace(/^0+(?=\d)/, '') || '0'
  const usual = isDeletion || tidy === '0' ? '' : decimalsOf(tidy, currency)
  const text = groupThousands(tidy) + (decimals === undefined ? usual : `.${decimals}`)
  return {
    text,
    // Behind as many digits as before, whatever zeros have come or gone.
    caret: placeBehind(head.length + tidy.length - whole.length, text),
    hasComma: isCommaTyped && !isParting && decimals !== undefined && tidy !== '0',
  }
}
