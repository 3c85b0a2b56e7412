import { DEFAULT_CURRENCY as USD, type CurrencyRecord } from '@/core/display/currency'
import { stepTarget } from './stepTarget'

const JPY: CurrencyRecord = {
  ...USD,
  symbol: 'JPY',
  value: 0.0064,
  price_decimals: { small: 2, default: 0 },
}

test.each([
  ['100.00', 200, 'increase', USD, '102.00'],
  ['100.00', 200, 'decrease', USD, '98.00'],
  ['1,000', 320, 'increase', JPY, '1,500'],
  // A hundredth of 17 cents is less than a yen.
  ['27', 0.17, 'increase', JPY, '27.2656'],
  // It stops above 0.
  ['2.00', 200, 'decrease', USD, undefined],
  ['0.00', 0.00000846, 'decrease', JPY, undefined],
] as const)('%s at a price of $%s: %s in %#', (target, price, direction, currency, next) => {
  expect(stepTarget(target, price, direction, currency)).toBe(next)
})
