import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetString } from '@/core/storage/store'
import { DEFAULT_CURRENCY, type CurrencyRecord } from './currency'
import * as money from './money'

const won: CurrencyRecord = {
  ...DEFAULT_CURRENCY,
  symbol: 'KRW',
  unicode: '₩',
  value: 0.001,
  price_decimals: { small: 2, default: 0 },
  balance_decimals: { small: 0, default: 0 },
}
const eight = { small: 8, default: 8 }
const bitcoin: CurrencyRecord = {
  ...DEFAULT_CURRENCY,
  symbol: 'BTC',
  unicode: '₿',
  value: 50_000,
  price_decimals: eight,
  balance_decimals: eight,
  circle_decimals: { small: 4, default: 4 },
}

type Display = {
  [Name in keyof typeof money]: (typeof money)[Name] extends typeof money.displayPrice
    ? Name
    : never
}[keyof typeof money]

const texts = (
  currency: CurrencyRecord,
  language: string,
  cases: [name: Display, dollars: number | string | undefined, text: string][],
) =>
  test.each(cases)(`${currency.symbol}, ${language}: %s of %p gives %p`, (name, dollars, text) => {
    kvSetString(StorageKeys.Language, language)
    expect(money[name](currency, dollars)).toBe(text)
  })

texts(DEFAULT_CURRENCY, 'en', [
  ['displayPrice', 1234.567, '$1,234.57'],
  ['displayPrice', 0.0001234567, '$0.00012346'],
  ['displayPrice', 1e-7, '$0.0000001'],
  ['displayPrice', 0.5, '$0.5'],
  ['displayPrice', 0.00000000123456, '$0.0000000012'],
  ['displayPrice', -1234.5, '-$1,234.50'],
  ['displayPrice', 2_000_000_000, '$2,000,000,000'],
  ['displayPrice', undefined, '$0'],
  ['displayExactPrice', 1.0003, '$1.0003'],
  ['displayExactPrice', 67_412.5, '$67,412.50'],
  ['displayExactPrice', 0.00001234567, '$0.0000123457'],
  ['displayBalance', 0.004, '$0.00'],
  ['displayBalance', -52.3, '-$52.30'],
  ['displayBalance', -0.004, '$0.00'],
  ['displayBalance', 1.005, '$1.01'],
  ['displayBalance', '1234567.891', '$1,234,567.89'],
  ['displayBalance', 'none', '$0.00'],
  ['displayApproximateBalance', 1234.567, '≈ $1,000'],
  ['displayApproximateBalance', 0.999, '≈ $0.9'],
  ['displayApproximateBalance', 0.0456, '≈ $0.04'],
  ['displayApproximateBalance', 0.004, '≈ $0'],
  ['displayApproximateBalance', -52.3, '≈ -$50'],
  ['displayBalanceShorthand', 1234.567, '$1.2K'],
  ['displayBalanceShorthand', 999.95, '$1,000.0'],
  ['displayBalanceShorthand', 999_950, '$1,000.0K'],
  ['displayBalanceShorthand', 0.5, '$1'],
  ['displayBalanceShorthand', -0.4, '$0'],
  ['displayBalanceShorthand', 4.2e15, '$4,200.0T'],
  ['displayApproximateBalanceShorthand', 1_234_567, '≈ $1M'],
  ['displayApproximateBalanceShorthand', 999.95, '≈ $900'],
])

texts(DEFAULT_CURRENCY, 'ko', [
  ['displayBalanceShorthand', 1234.567, '$1,234.6'],
  ['displayBalanceShorthand', 12_345.678, '$1.2만'],
  ['displayApproximateBalanceShorthand', 1_234_567, '≈ $100만'],
])
texts(won, 'ko', [
  ['displayPrice', 0.1234567, '₩123.5'],
  ['displayPrice', 0.000123456, '₩0.1235'],
  ['displayPrice', 1.23456, '₩1,235'],
  ['displayExactPrice', 1.23456, '₩1,234.56'],
  ['displayExactPrice', 67.67496, '₩67,675'],
  ['displayBalance', 1.2345, '₩1,235'],
  ['displayBalanceShorthand', 12_345.678, '₩1,234.6만'],
  ['displayBalanceShorthand', 1.2345, '₩1,235'],
  ['displayApproximateBalanceShorthand', 12_345.678, '≈ ₩1,000만'],
])
texts(won, 'en', [['displayBalanceShorthand', 12_345.678, '₩12.3M']])

texts(bitcoin, 'en', [
  ['displayPrice', 1, '₿0.00002000'],
  ['displayBalance', 61_728.39, '₿1.23456780'],
  ['displayApproximateBalance', 61.72, '≈ ₿0.001'],
  ['displayBalanceShorthand', 61_728_390, '₿1,234.5678'],
  ['displayApproximateBalanceShorthand', 0.05, '≈ ₿0.000001'],
])

test('the sign of the currency can be left out', () => {
  expect(money.displayBalance(won, -2, true)).toBe('-2,000')
  expect(money.displayUSDBalance(1.5)).toBe('$1.50')
  expect(money.displayUSDBalance(1.5, true)).toBe('1.50')
})

test('amounts are converted exactly, either way', () => {
  expect(money.convertDollarsToCurrency(0.1234567, 0.001)).toBe(123.4567)
  expect(money.convertDollarsToCurrency(5, 0)).toBe(0)
  expect(money.convertToBase([won, bitcoin], 123.4567, 'krw')).toBe('0.1234567')
  expect(money.convertToBase([won, { ...won, value: 0 }], 1, 'KRW')).toBe('0.001')
  expect(money.convertToBase([won], 1, 'EUR')).toBe('')
})
