import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { isAvailableChange } from './isAvailableChange'

const decimals = (small: number) => ({ balance_decimals: { small, default: small } })
const bitcoin = { ...DEFAULT_CURRENCY, symbol: 'btc', value: 50_000, ...decimals(8) }
const ether = { ...DEFAULT_CURRENCY, symbol: 'ETH', value: 2500, ...decimals(6) }
const won = { ...DEFAULT_CURRENCY, symbol: 'KRW', value: 0.001, ...decimals(0) }

test.each([
  ['the smallest gain that can be written', 0.01, DEFAULT_CURRENCY, true],
  ['the smallest loss', -0.01, DEFAULT_CURRENCY, true],
  ['less than can be written', 0.0099, DEFAULT_CURRENCY, false],
  ['a text', '-0.02', DEFAULT_CURRENCY, true],
  ['no earning', undefined, DEFAULT_CURRENCY, false],
  ['one satoshi', 0.0005, bitcoin, true],
  ['less than a satoshi', 0.00045, bitcoin, false],
  ['a millionth of an ether', 0.0025, ether, true],
  ['less than that', 0.0024, ether, false],
  ['a hundredth of a won', 0.000_01, won, true],
  ['a currency without a rate', 5, { ...DEFAULT_CURRENCY, value: 0 }, false],
])('%s', (_what, earning, currency, isChange) =>
  expect(isAvailableChange(earning, currency)).toBe(isChange),
)
