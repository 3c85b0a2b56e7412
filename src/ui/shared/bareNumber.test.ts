import { bareNumber } from './bareNumber'

test.each([
  [' $1,234.50\n', '1,234.50'],
  ['￦１，２３４．５', '1,234.5'],
  ['1 234,5\u00a0€', '1234,5'],
  ['Ξ0.05', '0.05'],
  ['12.5 %', '12.5'],
  ['١٬٢٣٤٫٥', '1,234.5'],
  ['۶۷۸۹۰', '67890'],
  // What isn't a number doesn't become one.
  ['1.5M', '1.5M'],
])('%p is the number %p', (copied, number) => expect(bareNumber(copied)).toBe(number))
