/*
 * Takes a price to the field's text and back, in a currency without decimals.
 */
import { DEFAULT_CURRENCY as USD } from '@/core/display/currency'
import { dollarsOf, writePrice } from './priceText'

test('a price is worth what it was written for, but for its rounding', () => {
  const yen = { ...USD, symbol: 'JPY', value: 0.0064, price_decimals: { small: 2, default: 0 } }
  // 67,412.5 / 0.0064 is 10,533,203.125; the dropped 0.125 is worth 0.0008 dollars.
  expect(writePrice(67_412.5, yen)).toBe('10,533,203')
  expect(dollarsOf('10,533,203', yen)).toBe(67_412.4992)
  expect(dollarsOf('', USD)).toBe(0)
})
