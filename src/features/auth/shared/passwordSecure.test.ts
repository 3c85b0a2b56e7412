import { checkPasswordSecure, hasWrongCharacter } from './passwordSecure'

test.each([
  ['', 'none', false],
  ['Abc-123', 'none', false],
  ['abcdefgh', 'weak', false],
  ['12345678', 'weak', false],
  ['abcdefg-', 'weak', false],
  ['abcdefg1', 'medium', false],
  ['abcdef1`', 'strong', false],
  [String.raw`aA1-!#$%&@'*+./=?^_,{(|)}~`, 'strong', false],
  ['abcdef1- ', 'none', true],
  ['abcdef1-é', 'none', true],
  ['abcdef1-٣', 'none', true],
  ...[...String.raw`;:"\[]<>`].map(character => [`abcdef1-${character}`, 'none', true] as const),
] as const)('%j is graded %s', (password, level, isWrong) => {
  expect(checkPasswordSecure(password)).toBe(level)
  expect(hasWrongCharacter(password)).toBe(isWrong)
})
