import { keepLength } from './textChange'

test.each([
  ['1000', '10500', '1000'],
  ['1000', '10005', '1000'],
  ['1000', '105700', '1000'],
  ['100', '1050', '1050'],
  ['', '123456', '1234'],
  ['1000', '20003', '2000'],
  ['12', '1562', '1562'],
  ['12345', '1234', '1234'],
])('with room for four %p changed to %p is %p', (before, after, kept) =>
  expect(keepLength(before, after, 4)).toBe(kept),
)
