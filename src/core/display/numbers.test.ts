import * as numbers from './numbers'

test.each([
  [0.123456789, 50, '0.12'],
  [0.123456789, 500, '0.123'],
  [0.123456789, 5000, '0.1234'],
  [0.123456789, 65_000, '0.12345678'],
  [-1234.999, undefined, '-1,234.99'],
  [0.00069, 50, '0.00069'],
  [-0.0012999, 50, '-0.0012'],
  [0, 50, '0.00'],
])('displayAmount of %p at a price of %p gives %p', (amount, price, text) =>
  expect(numbers.displayAmount(amount, price)).toBe(text),
)

test.each([
  ['displayPercent', undefined, '0.00'],
  ['displayPercent', 12.345, '12.35'],
  ['displayPercent', -5, '-5.00'],
  ['displayPercent', -0.004, '0.00'],
  ['displayPercent', 10_000, '10,000.00'],
  ['displayPercent', 12_345.6, '12,346'],
  ['displayLeverage', 0, '0'],
  ['displayLeverage', 0.001234, '0.00123'],
  ['displayLeverage', 0.01, '0.0100'],
  ['displayLeverage', 3.456, '3.45'],
  ['displayLeverage', -3.456, '-3.45'],
  ['displayLeverage', 2, '2'],
  ['displayLeverage', 12_345.6, '12,346'],
  ['formatExactly', 1000.5, '1,000.5'],
  ['formatExactly', 1.2e-7, '0.00000012'],
  ['formatExactly', '1234567.123456789012345678', '1,234,567.123456789012345678'],
  ['formatComma', undefined, '0'],
  ['formatComma', 1234.567, '1,234.57'],
  ['formatComma', 5, '5'],
  ['formatComma', -0.001, '0'],
] as const)('%s of %p gives %p', (name, value, text) => expect(numbers[name](value)).toBe(text))
