import { pathValue, UnsafePathValue } from './pathValue'

test.each([
  [7, '7'],
  ['a+b@c.d', 'a+b@c.d'],
  ['[Kim]_김', '[Kim]_김'],
  ['../me', '..%2Fme'],
  ['a\\b?c#d%e f\n', 'a%5Cb%3Fc%23d%25e%20f%0A'],
])('%j stands in a path as %s', (value, segment) => expect(pathValue(value)).toBe(segment))

test.each(['.', '..', '\ud800'])('%j is refused', value =>
  expect(() => pathValue(value)).toThrow(UnsafePathValue),
)
