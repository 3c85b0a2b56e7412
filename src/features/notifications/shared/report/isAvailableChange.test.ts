import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { isAvailableChange } from './isAvailableChange'

const bitcoin = { ...DEFAULT_CURRENCY, symbol: 'btc', value: 50_000 }

test.each([
  ['the smallest gain that can be written', 0.01, DEFAULT_CURRENCY, true],
  ['the smallest loss', -0.01, DEFAULT_CURRENCY, true],
  ['less than can be written', 0.0099, DEFAULT_CURRENCY, false],
  ['a text', '-0.02', DEFAULT_CURRENCY, true],
  ['no earning', undefined, DEFAULT_CURRENCY, false],
  ['one satoshi', 0.0005, bitcoin, true],
  ['less than a satoshi', 0.00045, bitcoin, false],
  ['a currency without a rate', 5, { ...DEFAULT_CURRENCY, value: 0 }, false],
])('%s', (_what, earning, currency, isChange) =>
  expect(isAvailableChange(earning, currency)).toBe(isChange),
)
