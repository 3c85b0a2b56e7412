import { DEFAULT_CURRENCY, type CurrencyRecord } from '@/core/display/currency'
import { typePrice, type WrittenPrice } from './typePrice'

const decimals = (small: number, usual = small) => ({ small, default: usual })
const USD = DEFAULT_CURRENCY
const KRW: CurrencyRecord = {
  ...USD,
  symbol: 'KRW',
  value: 0.00072,
  price_decimals: decimals(2, 0),
}
const BTC: CurrencyRecord = { ...USD, symbol: 'BTC', value: 67_412, price_decimals: decimals(8) }

type Hand = {
  isCommaPoint?: boolean
  /** Each key comes before the answer to the one before it, which the phone then drops. */
  isQuick?: boolean
}

/**
 * Presses each key in a text field; "⌫" takes a character, "←" moves, others are pasted. Without a caret
 * everything is selected.
 */
function press(keys: string, from: string, currency: CurrencyRecord, hand: Hand = {}) {
  const { isCommaPoint = false, isQuick = false } = hand
  const at = from.indexOf('|')
  const text = from.replace('|', '')
  let price: WrittenPrice = { text, isSelected: at < 0, caret: at < 0 ? undefined : at }
  let field = { text, start: Math.max(at, 0), end: at < 0 ? text.length : at }
  const near = Number(text.replaceAll(',', ''))
  const takeAnswer = () => {
    const { text, caret = field.start } = price
    field = { text, start: caret, end: caret }
  }
  const pressOne = (key: string) => {
    if (key === '←') {
      if (isQuick) takeAnswer()
      field.start = field.end = price.caret = field.start - 1
      return
    }
    const added = key === '⌫' ? '' : key
    const start = key === '⌫' && field.start === field.end ? field.start - 1 : field.start
    const typed = field.text.slice(0, start) + added + field.text.slice(field.end)
    field = { text: typed, start: start + added.length, end: start + added.length }
    price = { ...typePrice(price, typed, currency, { isCommaPoint, near, old: near }), told: typed }
    if (!isQuick) takeAnswer()
  }
  if (keys.startsWith('paste ')) pressOne(keys.slice(6))
  else [...keys].forEach(pressOne)
  takeAnswer()
  return `${field.text.slice(0, field.start)}|${field.text.slice(field.start)}`
}

test.each([
  // The decimals come with the first digit, and the caret stays before them.
  ['|', '250', '250|.00'],
  ['|', '1234', '1,234|.00'],
  ['|', '1234.5', '1,234.5|'],
  ['250|.00', '.', '250.|'],
  ['250.00|', '⌫⌫⌫', '250|'],
  ['250.|00', '⌫', '250|'],
  ['2.|5', '⌫', '2|5'],
  // In the middle the caret stays behind its digit, whatever commas come and go.
  ['12|,345.00', '9', '129|,345.00'],
  ['|1,234.00', '9', '9|1,234.00'],
  ['91,2|34.00', '⌫', '9,1|34.00'],
  // Of equal digits in a row it is the one at the caret.
  ['10,0|00.00', '⌫5', '10,5|00.00'],
  ['10,0|00.00', '05', '1,000,5|00.00'],
  // Zeros stay behind the digit that is about to be replaced.
  ['3|,050.00', '⌫2', '2|,050.00'],
  ['100|,000.00', '⌫⌫⌫9', '9|,000.00'],
  // A comma can't be deleted: the digit before it goes.
  ['1,|234.00', '⌫', '|234.00'],
  ['12,|345.00', '⌫', '1|,345.00'],
  // An emptied field is empty.
  ['250|.00', '⌫⌫⌫', '|'],
  ['5|', '⌫', '|'],
  ['5|.25', '⌫', '0|.25'],
  // Zeros
  ['|', '0', '0|'],
  ['|', '05', '5|.00'],
  ['|', '0.05', '0.05|'],
  ['0.05|', '⌫', '0.0|'],
  ['|', '.5', '0.5|'],
  // What is selected goes with the first key, also where that is a part of it.
  ['168.72', '2', '2|.00'],
  ['250.00', 'paste 25000', '25,000|.00'],
  ['1,234.00', '⌫', '|'],
  // A comma that is typed is a point, until a third digit follows.
  ['1,250|.00', ',75', '1,250.75|'],
  ['|', '67,412', '67,412|.00'],
  ['|', '1,234,567.8', '1,234,567.8|'],
  ['|', '67,41⌫23', '67,423|.00'],
  ['|', '67.412', '67.412|'],
  ['|', '0,1234', '0.1234|'],
  ['12|,345.00', ',', '12|,345.00'],
  // What is copied may have more around it.
  ['|', 'paste 67,412.5', '67,412.5|'],
  ['|', 'paste  $67,412\n', '67,412|.00'],
  ['168.72', 'paste 1,234.5', '1,234.5|'],
  ['|', 'paste ６７，４１２', '67,412|.00'],
  ['|', 'paste 0,5', '0.5|'],
  ['|', 'paste 1 234,5 €', '1,234.5|'],
  // What is no number changes nothing; from a second point on, nothing counts.
  ['2|50.00', 'paste abc', '2|50.00'],
  ['2|50.00', '-', '2|50.00'],
  ['|', 'paste 1,23.4', '|'],
  ['|', '1.2.3', '1.23|'],
  ['|', 'paste 1.2.3', '1.2|'],
])('%s with %s becomes %s', (from, keys, result) => {
  for (const isQuick of [false, true]) expect(press(keys, from, USD, { isQuick })).toBe(result)
})

test('each currency has decimals of its own', () => {
  expect([KRW, BTC].map(currency => press('1234', '|', currency))).toEqual([
    '1,234|',
    '1,234|.00000000',
  ])
})

// A point behind "3.000" says that nobody meant 3, and so does a comma. Typed and pasted are the same.
test.each([
  ['3.000,5', '3,000.5|'],
  ['12.345,678', '12,345.678|'],
  ['1.234.567', '1,234,567|.00'],
  ['1.234.567,8', '1,234,567.8|'],
  ['1,234,567.8', '1,234,567.8|'],
  ['1,234.567', '1,234.567|'],
  ['0.5', '0.5|'],
  ['0,001', '0.001|'],
  ['1450,123', '1,450.123|'],
])('%s becomes %s on every phone', (typed, result) => {
  for (const isCommaPoint of [false, true])
    for (const keys of [typed, `paste ${typed}`])
      for (const isQuick of [false, true])
        expect(press(keys, '|', USD, { isCommaPoint, isQuick })).toBe(result)
})

test.each([
  // A comma is the point, unless it was copied from this app, or typed as this app writes the old price.
  ['|', '2,345', '2.345|'],
  ['67,412.00', '67,41', '67.41|'],
  ['67,412.00', '70,000', '70,000|.00'],
  ['1.002', '1,005', '1.005|'],
  ['|', 'paste 67,412', '67,412|.00'],
  ['2.31', 'paste 2,345', '2.345|'],
  // A point before three digits is either, since some keyboards have no comma.
  ['67,412.00', '67.500', '67,500|.00'],
  ['67,412.00', '1450.123', '1,450.123|'],
  ['67,412.00', '100.0000', '1,000,000|.00'],
  ['67,412.00', '67.500⌫', '6,750|.00'],
  ['67,412.00', 'paste 67.500', '67,500|.00'],
  ['94,000,000', '150.000.000,5', '150,000,000.5|'],
  ['1.002', '1.005', '1.005|'],
  ['1.002', '3.000,5', '3,000.5|'],
  ['0.0000248007', '0.0000251', '0.0000251|'],
  ['|', '3.000', '3,000|.00'],
  // What can be neither changes nothing.
  ['|', '0.123,4', '0.1234|'],
  ['|', '12,34.5', '12.345|'],
  ['|', 'paste 12,34.5', '|'],
])('on a phone that writes 1,5 %s with %s becomes %s', (from, keys, result) => {
  for (const isQuick of [false, true])
    expect(press(keys, from, USD, { isCommaPoint: true, isQuick })).toBe(result)
})

test('a phone that is slower than its user tells of keys that were pressed before its answer', () => {
  const typeAll = (texts: string[], isCommaPoint: boolean) => {
    let price: WrittenPrice = { text: '' }
    for (const typed of texts)
      price = { ...typePrice(price, typed, USD, { isCommaPoint, near: 0, old: 0 }), told: typed }
    return price.text
  }
  const texts = ['2', '25', '25,', '25,5']
  expect(typeAll(texts, false)).toBe('25.5')
  expect(typeAll([...texts, '25,55', '25,555'], false)).toBe('25,555.00')
  expect(typeAll([...texts, '25,55', '25,555'], true)).toBe('25.555')
})
