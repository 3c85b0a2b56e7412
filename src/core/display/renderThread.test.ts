import { DEFAULT_CURRENCY } from './currency'
import {
  convertCurrencyToDollars,
  displayBalancePureFn,
  format,
  formatCurrencyNumber,
} from './renderThread'

const bitcoin = { ...DEFAULT_CURRENCY, symbol: 'BTC', unicode: '₿' }
const won = { ...DEFAULT_CURRENCY, symbol: 'krw', unicode: '₩', value: 0.001 }

test.each([
  [{ number: 1234.567, isVisibleUnicode: true }, '$1,234.57'],
  [{ number: 1.23456789, currency: bitcoin }, '1.23456789'],
  [{ number: -1800, isApproximately: true, isVisibleUnicode: true }, '≈-$2,000.00'],
  [{ number: 1800, isApproximately: true, language: 'ko', currency: won }, '약2,000'],
  [{ number: -0.001, isVisibleUnicode: true }, '$0.00'],
  [{ number: 0.000123, isPrice: true }, '0.00012300'],
  [{ isApproximately: true }, '≈0.00'],
])('%j reads %p', (options, text) => expect(formatCurrencyNumber(options)).toBe(text))

test('dollars are shown as a balance in the currency', () => {
  expect(displayBalancePureFn(won, '1234.5', true)).toBe('₩1,234,500')
  expect(format('1234567.891', 2)).toBe('1,234,567.89')
})

test.each([
  ['1500', 0.5, 750],
  [-1500, 0.5, -750],
  ['', 0.5, 0],
  [1500, undefined, 0],
])('%p of a currency worth %p dollars are %p dollars', (amount, value, dollars) =>
  expect(convertCurrencyToDollars(amount, value)).toBe(dollars),
)
