import { DEFAULT_CURRENCY, type CurrencyRecord } from '@/core/display/currency'
import { typeTarget } from './typeTarget'

const decimals = (small: number, usual = small) => ({ small, default: usual })
const USD = DEFAULT_CURRENCY
const KRW: CurrencyRecord = {
  ...USD,
  symbol: 'KRW',
  value: 0.00072,
  price_decimals: decimals(2, 0),
}
const BTC: CurrencyRecord = { ...USD, symbol: 'BTC', value: 67_412, price_decimals: decimals(8) }

/** Presses each key as a text field would take it; "⌫" takes a character, "←" moves, others are pasted. */
function press(keys: string, from: string, currency: CurrencyRecord) {
  let caret = from.indexOf('|')
  let text = from.replace('|', '')
  const pressOne = (key: string) => {
    if (key === '←') return void (caret -= 1)
    const start = key === '⌫' ? caret - 1 : caret
    const typed = text.slice(0, start) + (key === '⌫' ? '' : key) + text.slice(caret)
    ;({ text, caret } = typeTarget(text, typed, currency))
  }
  if (keys.startsWith('paste ')) pressOne(keys.slice(6))
  else [...keys].forEach(pressOne)
  return `${text.slice(0, caret)}|${text.slice(caret)}`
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
  // A comma that is typed is a point, one that is pasted parts thousands.
  ['|', '0,5', '0.5|'],
  ['1,250|.00', ',75', '1,250.75|'],
  ['|', 'paste 67,412.5', '67,412.5|'],
  ['|', 'paste 67,412', '67,412|.00'],
  // What is no number changes nothing; from a second point on, nothing counts.
  ['2|50.00', 'paste abc', '2|50.00'],
  ['2|50.00', '-', '2|50.00'],
  ['|', 'paste 0,5', '|'],
  ['|', '1.2.3', '1.23|'],
  ['|', 'paste 1.2.3', '1.2|'],
])('%s with %s becomes %s', (from, keys, result) => {
  expect(press(keys, from, USD)).toBe(result)
})

test('each currency has decimals of its own', () => {
  expect([KRW, BTC].map(currency => press('1234', '|', currency))).toEqual([
    '1,234|',
    '1,234|.00000000',
  ])
})

test('a phone that is slower than its user tells of keys that were pressed before its answer', () => {
  const texts = ['2', '25', '25,', '25,5']
  expect(texts.reduce((text, typed) => typeTarget(text, typed, USD).text, '')).toBe('25.5')
})
