/*
 * Covers ratios cut to one digit, a tiny one written without an exponent, and the cases that give
 * no text.
 */
import { balanceRatioText } from './balanceRatio'

test.each([
  [500, 2000, '0.2'],
  [99.9, 1000, '0.09'],
  [1, 3_000_000_000, '0.0000000003'],
  [3000, 2000, undefined],
  [2000, 2000, undefined],
  [0, 2000, undefined],
  [500, undefined, undefined],
])('%p beside a leader with %p: %p', (copier, leader, text) =>
  expect(balanceRatioText(copier, leader)).toBe(text),
)
