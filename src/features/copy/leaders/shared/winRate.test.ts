import { winRateOf } from './winRate'

test.each([
  [undefined, undefined, 0],
  [0, 0, 0],
  [5, 0, 100],
  [2, 1, 66],
  // By way of 0.29 × 100 it would be 28.
  [29, 71, 29],
  ['29', '71', 29],
])('%p won and %p lost make %p%%', (win, loss, rate) => expect(winRateOf({ win, loss })).toBe(rate))
