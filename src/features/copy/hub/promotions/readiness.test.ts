/*
 * Checks how keys, exchanges and join keys add up to a user's readiness to lead, with a fixed
 * `now` so that no result depends on the clock.
 */
import { readinessOf } from './readiness'

const DAY = 86_400
const now = 100 * DAY
const exchanges = [
  { name: 'binance', is_copybot_allowed: true },
  { name: 'upbit', is_copybot_allowed: false },
]
/**
 * Builds a key that began the given number of days before `now`. With 7 days, start plus seven
 * days equals `now`, and the strict comparison leaves it out; 8 days pass.
 */
const key = (days: number, profit_rate: number, exchange = 'binance') => ({
  exchange,
  profit_rate,
  start_at: now - days * DAY,
})

// In the second case the 50 belongs to a key of three days, so 30 wins over 12.5.
test.each([
  ['a key of exactly seven days has no result yet', [key(7, 12)], 0],
  ['the best of those that are older counts', [key(8, 12.5), key(20, 30), key(3, 50)], 30],
  ['a loss is nothing to speak of', [key(20, -4)], 0],
  ['what would read as 0.00% is nothing either', [key(20, 0.004)], 0],
])('%s', (_, keys, profit) =>
  expect(readinessOf({ exchanges, keys, joinKeys: [], now })).toMatchObject({
    hasKey: true,
    profit,
  }),
)

test('a key at an exchange without copying is none', () =>
  expect(readinessOf({ exchanges, keys: [key(20, 9, 'upbit')], joinKeys: [], now })).toEqual({
    hasKey: false,
    isWaiting: false,
    profit: 0,
  }))

// Each entry is the `lead_state` of one join key, so `[[5], [1]]` means two join keys, of which
// the second ends the waiting.
test.each([
  [[[5]], true],
  // Only the first state counts.
  [[[6, 5]], false],
  [[[5], [1]], false],
  [[[5], []], false],
  [[[5], undefined], false],
])('with the states %j one waits: %p', (states, isWaiting) =>
  expect(
    readinessOf({ exchanges, joinKeys: states.map(lead_state => ({ lead_state })), now }).isWaiting,
  ).toBe(isWaiting),
)
