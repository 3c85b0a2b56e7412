/*
 * Pins down how multiples are written, above all around zero, 0.01 and 10,000, where the rounding
 * changes, and when a division gives an empty text.
 */
import { Decimal } from 'decimal.js'
import { calculateDivForDisplay, formatDecimal } from './formatDecimal'

// A plain 0 is falsy and reads '0' at once; a Decimal zero is an object, gets past that check and
// is written with two digits.
test.each([
  [undefined, '0'],
  [0, '0'],
  [new Decimal(0), '0.0'],
  [0.00000012, '1.2e-7'],
  [0.005, '0.0050'],
  [0.01, '0.010'],
  [0.0149, '0.01'],
  [1.5, '1.5'],
  [2, '2'],
  ['1234.565', '1,234.57'],
  [10_000, '10,000'],
  [12_345.5, '12,346'],
  [-3.455, '-3.46'],
  [-20_000.126, '-20,000.13'],
])('%p reads %p', (value, text) => expect(formatDecimal(value)).toBe(text))

test.each([
  [1500, 1000, '1.5'],
  [1500, 3, '500'],
  [12, 10_000, '0.0012'],
  [1500, 0, ''],
  [0, 1000, ''],
  [1500, undefined, ''],
])('%p of %p is %p times as much', (size, balance, text) =>
  expect(calculateDivForDisplay(size, balance)).toBe(text),
)
