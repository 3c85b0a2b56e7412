import { calculateStepInterval, gridValues } from './grid'

test.each([
  [0, 40, 5, 10],
  [0, 5.9, 5, 1],
  [0, 6, 5, 2],
  [0, 14, 5, 5],
  [-300, 0, 5, 100],
  [0, 0.03, 4, 0.01],
  [7, 7, 5, 0],
  [0, 40, 1, 0],
])('from %p to %p in %p rows the lines stand %p apart', (low, high, rows, step) =>
  expect(calculateStepInterval(low, high, rows)).toBeCloseTo(step, 10),
)

test('The lines go from below the lowest value to above the highest', () => {
  expect(gridValues(-3, 38, 200)).toEqual([-10, 0, 10, 20, 30, 40])
})

test('The lines stand at round amounts of the currency that the user sees', () => {
  const won = 0.001
  expect(gridValues(0, 4, 200, won).map(line => Math.round(line / won))).toEqual([
    0, 1000, 2000, 3000, 4000, 5000,
  ])
})

test.each([
  ['nothing but noise', 1e6, 1e6 + 1e-10, 200, 1],
  ['what is left of sums that should be 0', -2e-15, 1.4e-14, 200, 1],
  ['a low drawing', 0, 40, 60, 1],
  ['a currency without a rate', 0, 40, 200, 0],
])('There are no lines for %s', (_reason, low, high, height, unit) =>
  expect(gridValues(low, high, height, unit)).toEqual([]),
)

test('Values that hardly differ still give a few lines', () => {
  expect(gridValues(1e6, 1e6 + 0.01, 200).length).toBeLessThan(10)
})
