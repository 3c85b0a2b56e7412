import { calculateLabelPositions } from './labels'

const days = (count: number) =>
  Array.from({ length: count }, (_, day) => ({ timestamp: day, value: 0 }))

test.each([
  [4, 350, 390, [0, 1, 2, 3]],
  [12, 350, 390, [1, 3, 5, 7, 9, 11]],
  [30, 350, 390, [2, 7, 12, 17, 22, 27]],
  [8, 440, 480, [0, 1, 2, 3, 4, 5, 6, 7]],
  [90, 560, 600, [4, 12, 20, 28, 36, 45, 53, 61, 69, 77, 85]],
])('%p days on %p points of a window of %p', (count, width, windowWidth, positions) =>
  expect(calculateLabelPositions(days(count), width, windowWidth)).toEqual(positions),
)
