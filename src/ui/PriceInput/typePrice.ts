import type { CurrencyRecord } from '@/core/display/currency'
import { groupThousands } from '@/core/display/decimals'
import { displayPrice } from '@/core/display/money'
import { changeOf } from '@/core/display/textChange'
import { bareNumber, isInThousands, withoutCommas } from '../shared/bareNumber'
import { readSigns, type Habits } from './readSigns'

/** A price as its field shows it. */
export type WrittenPrice = {
  text: string
  caret?: number
  /** What was typed before the caret, with its own points and commas. */
  typed?: string
  /** What the field itself said when this was written in answer. */
  told?: string
  /** All of it is selected: what is typed takes its place. */
  isSelected?: boolean
}

const NUMBER = /^\d{0,15}(\.\d{0,20})?$/
/** Nothing counts from there on, unless both points part thousands. */
const SECOND_POINT = /^(\d*\.(?!\d{3}\.)\d*)\..*$/

/**
 * What the field would say if it had taken the written price in time. Android drops a text that comes after the
 * next key, which then stands in what was there before.
 */
function inWritten(before: WrittenPrice, input: string) {
  const { text, told = text, caret = text.length, isSelected } = before
  const withKeyOf = (before: string) => {
    const { added, removed } = changeOf(before, input)
    if (added.length + removed.length !== 1) return undefined
    const start = Math.max(0, caret - removed.length)
    return text.slice(0, start) + added + text.slice(start + removed.length)
  }
  if (isSelected || told === text || withKeyOf(text) === input) return input
  return withKeyOf(told) ?? input
}

/** What a field holds after a change: the user's part up to the caret, and the rest without its commas. */
function partsAfter(
  before: WrittenPrice,
  text: string,
  { start, added, removed, rest }: ReturnType<typeof changeOf>,
  read: (typed: string) => string | undefined,
) {
  let head = withoutCommas(text.slice(0, start))
  // Commas come back by themselves: a key that took one has to take the digit before it.
  if (added === '' && removed === ',') head = head.slice(0, -1)
  const { typed: old = '' } = before
  const asTyped = [old, old.slice(0, -1)].find(known => read(known) === head) ?? head
  // Zeros that were only there for their point go with it, or 250.00 would become 25,000.
  const isLeftOver = added === '' && removed.includes('.') && Number(rest) === 0
  const all = asTyped + added
  const typed = all.replace(SECOND_POINT, '$1')
  return { typed, tail: isLeftOver || typed !== all ? '' : withoutCommas(rest) }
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
export function typePrice(
  before: WrittenPrice,
  input: string,
  currency: CurrencyRecord,
  habits: Omit<Habits, 'isCopied'>,
): WrittenPrice & { caret: number } {
  const text = bareNumber(inWritten(before, input))
  const change = before.isSelected ? changeOf('', text) : changeOf(before.text, text, before.caret)
  const isCopied = isInThousands(change.added)
  const read = (typed: string) => readSigns(typed, { ...habits, isCopied })

  const { typed, tail } = partsAfter(before, text, change, read)
  const [behind = '', oldDecimals] = tail.split('.')
  const front = read(typed + behind)
  const refused = { ...before, caret: change.start }
  if (front === undefined) return refused
  const keepsDecimals = oldDecimals !== undefined && !front.includes('.')
  const number = keepsDecimals ? `${front}.${oldDecimals}` : front
  if (!NUMBER.test(number)) return refused

  const [whole = '', decimals] = number.split('.')
  const isDeletion = change.added === ''
  if (whole === '' && (decimals === undefined || (isDeletion && Number(decimals) === 0)))
    return { text: '', caret: 0 }
  // Whoever takes the 3 of 3,050 to put a 2 there still needs the zero behind it.
  const tidy = (typed === '' && whole) || whole.replace(/^0+(?=\d)/, '') || '0'
  const usual = isDeletion || tidy === '0' ? '' : decimalsOf(tidy, currency)
  const written = groupThousands(tidy) + (decimals === undefined ? usual : `.${decimals}`)
  return {
    text: written,
    typed,
    // Behind as many digits as before, whatever zeros have come or gone.
    caret: placeBehind(front.length - behind.length + tidy.length - whole.length, written),
  }
}
