/*
 * Checks the wording of expected income, for one copier and for all together, in the default
 * currency.
 */
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { expectedIncome, expectedIncomeOf } from './expectedIncome'

/**
 * The times are set when the table is built, slightly before the tests run. Fractions such as 47.9
 * keep that delay from crossing a full hour or day.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString()

// 47.9 hours hold one full day, hence "(1 day)"; a date that is near, past or missing falls back
// to one hour.
test.each([
  [
    'a payment under way, whatever it is',
    { pending_pay: true, expected_pay: 0 },
    '$0.00 (pending)',
  ],
  ['a loss', { expected_pay: -5, next_payment: inHours(50) }, '-'],
  ['nothing known', {}, '-'],
  [
    'the second day not yet full',
    { expected_pay: 10, next_payment: inHours(47.9) },
    '$10.00 (1 day)',
  ],
  ['less than a day', { expected_pay: 10, next_payment: inHours(23.9) }, '$10.00 (23 hours)'],
  ['less than an hour', { expected_pay: 10, next_payment: inHours(0.3) }, '$10.00 (1 hour)'],
  ['overdue', { expected_pay: 10, next_payment: inHours(-30) }, '$10.00 (1 hour)'],
  ['without a date', { expected_pay: 10 }, '$10.00 (1 hour)'],
])('the income expected of a copier: %s', (_, copier, text) =>
  expect(expectedIncomeOf(DEFAULT_CURRENCY, copier)).toBe(text),
)

test('only an income above nothing is an estimate', () => {
  expect(expectedIncome(DEFAULT_CURRENCY, 10)).toBe('≈$10.00')
  expect(expectedIncome(DEFAULT_CURRENCY, -3)).toBe('$0.00')
})
