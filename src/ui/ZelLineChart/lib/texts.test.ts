import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { GraphType } from '../types'
import { cursorDate, displayPercentFn, singleValueText, valueText, widestValueText } from './texts'

const WON = { ...DEFAULT_CURRENCY, symbol: 'KRW', unicode: '₩', value: 0.001 }

test.each([
  [undefined, '0.00'],
  ['0.00000000000000', '0.00'],
  [10_000, '10,000.00'],
  [-12_345.6, '-12,346'],
])('%p percent read %p', (value, text) => expect(displayPercentFn(value)).toBe(text))

test.each([
  [GraphType.profit, -5, DEFAULT_CURRENCY, '-5.00%'],
  [GraphType.pnl, -1234.5, DEFAULT_CURRENCY, '-$1,234.50'],
  [GraphType.balance, 1234.5, WON, '₩1,234,500'],
  [GraphType.adjustPnl, 1.234, DEFAULT_CURRENCY, '1.23σ'],
  [GraphType.adjustPnl, -0.001, DEFAULT_CURRENCY, '0.00σ'],
  [undefined, -1e-17, DEFAULT_CURRENCY, '0.00%'],
] as const)('%p: %p', (dataType, value, currency, text) =>
  expect(valueText({ dataType, currency }, value)).toBe(text),
)

test.each([
  [GraphType.adjustProfit, '2.50%'],
  [GraphType.adjustPnl, '2.50σ'],
  [GraphType.earning, '$2.50'],
  [undefined, ''],
] as const)('The only value of a series of %p reads %p', (dataType, text) =>
  expect(singleValueText({ dataType, currency: DEFAULT_CURRENCY }, 2.5)).toBe(text),
)

test.each([
  // As many characters, but a digit is wider than a minus.
  [GraphType.pnl, -5744, 36_438, '$00,000.00'],
  [GraphType.pnl, -36_438, 5744, '-$00,000.00'],
  // Without its decimals, the highest one is shorter.
  [GraphType.profit, -5, 12_346, '00,000.00%'],
] as const)('%p from %p to %p has room for %p', (dataType, low, high, text) =>
  expect(widestValueText({ dataType, currency: DEFAULT_CURRENCY }, { low, high })).toBe(text),
)

test.each([
  ['en', 'en-US'],
  ['ko', 'ko-KR'],
])('The cursor writes a date in %p as the platform does', (language, locale) => {
  const written = { year: 'numeric', month: 'short', day: '2-digit' } as const
  for (let month = 0; month < 12; month += 1) {
    const date = new Date(2026, month, 5)
    expect(cursorDate(date.getTime(), language)).toBe(
      `${date.toLocaleDateString(locale, written)} UTC`,
    )
  }
})
