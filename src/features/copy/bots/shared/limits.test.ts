import { getEstimatedValue, percentageWithin } from './limits'

test.each([
  ['stop_loss', true, 0, 3],
  ['stop_loss', true, -5, 3],
  ['stop_loss', true, 12.5, 12.5],
  ['stop_loss', true, 500, 100],
  ['take_profit', true, 500, 500],
  ['take_profit', true, 5000, 1000],
  ['take_profit', false, 500, 0],
] as const)('%s, on: %p, of %p becomes %p', (name, isOn, percentage, allowed) =>
  expect(percentageWithin(name, { isOn, percentage })).toBe(allowed),
)

test.each([
  [1000, 12.5, 125],
  [0.3, 10, 0.03],
  [undefined, 10, 0],
])('%p at %p percent is %p', (balance, percentage, value) =>
  expect(getEstimatedValue(balance, percentage)).toBe(value),
)
