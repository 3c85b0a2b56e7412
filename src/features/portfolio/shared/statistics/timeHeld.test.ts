/*
 * Checks the rounding of timeHeld and its change from hours to days at exactly 86,400 seconds.
 */
import { timeHeld } from './timeHeld'

test.each([
  [0, '0 hours'],
  [3600, '1 hour'],
  [22_000, '6.11 hours'],
  [86_399, '24 hours'],
  [86_400, '1.00 days'],
  [216_000, '2.50 days'],
])('%p seconds read %s', (seconds, words) => expect(timeHeld(seconds)).toBe(words))
