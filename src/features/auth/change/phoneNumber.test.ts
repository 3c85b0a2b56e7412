/*
 * Checks how a phone number is reduced to its national digits, and what the field shows while a
 * number is typed or pasted.
 */
import { nationalNumber, typedNumber } from './phoneNumber'

// '821012345678' has ten digits after 82, enough to drop the code; '7012345678' has just nine
// after 7, so it is kept whole.
test.each([
  ['010-1234-5678', '+82', '1012345678'],
  ['+82 10 1234 5678', '+82', '1012345678'],
  ['+82 (0)10 1234 5678', '+82', '1012345678'],
  ['821012345678', '+82', '1012345678'],
  ['02-123-4567', '+82', '21234567'],
  // Eleven digits at home, and ten that begin like the calling code.
  ['13812345678', '+86', '13812345678'],
  ['7012345678', '+7', '7012345678'],
  ['(212) 555-0123', '+1', '2125550123'],
  ['+1 212 555 0123', '+82', ''],
  ['+1 212 555 0123', '', ''],
  ['-', '+82', ''],
])('%s in the region %s is %s', (text, callingCode, number) =>
  expect(nationalNumber(text, callingCode)).toBe(number),
)

test('a number loses what stands before it once it is complete', () => {
  // Each result is fed back with the next digit, as a field does. The 0 goes at the tenth digit,
  // and the last 8 completes the number.
  const shown = [...'01012345678'].reduce((text, digit) => typedNumber(text + digit, '+82'), '')
  expect(shown).toBe('1012345678')
  expect(typedNumber('010-1234', '+82')).toBe('010-1234')
  expect(typedNumber('+12125550123', '+82')).toBe('+12125550123')
})

// The first text has 17 characters; without blanks and hyphens it has exactly 14, so no digit is
// cut.
test.each([
  ['+82-010-1234-5678', '+82', '1012345678'],
  ['+82 10-1234-5678', '+1', '+821012345678'],
  ['+353 86 123 4567', '+353', '861234567'],
])('%s, pasted in the region %s, keeps its digits', (text, callingCode, shown) =>
  expect(typedNumber(text, callingCode)).toBe(shown),
)
