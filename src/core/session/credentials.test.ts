import { isEmailAddress } from './credentials'

const letters = (count: number) => 'a'.repeat(count)

test.each([
  ['name@example.com', true],
  ["First.O'Neil+Tag{1}`x@MAIL-1.example.co", true],
  ['name@a--b-.example.com', true],
  [`${letters(64)}@example.com`, true],
  [`${letters(65)}@example.com`, false],
  [`name@${letters(63)}.com`, true],
  [`name@${letters(64)}.com`, false],
  [`name@${`${letters(60)}.`.repeat(4)}com`, true],
  [`name@${`${letters(61)}.`.repeat(4)}com`, false],
  ['', false],
  [' name@example.com', false],
  ['name@example.com\n', false],
  ['`name@example.com', false],
  ['.name@example.com', false],
  ['na..me@example.com', false],
  ['name.@example.com', false],
  ['na me@example.com', false],
  ['name@example@example.com', false],
  ['name@example', false],
  ['name@example.c', false],
  ['name@example.1com', false],
  ['name@example.c--om', false],
  ['name@example.com-', false],
  ['name@-example.com', false],
  ['name@example.-com.com', false],
  ['name@example..com', false],
  // A pattern that tries too many ways would hang here.
  [`name@${letters(200)}!`, false],
])('%j is an address: %p', (text, isAddress) => expect(isEmailAddress(text)).toBe(isAddress))
