import { isNicknameCorrect } from './profileChecks'

test.each([
  ['Abc', false, false],
  ['[A]_9', false, true],
  ['A'.repeat(25), false, true],
  ['A'.repeat(26), false, false],
  ['Polar Trader', false, false],
  ['북극곰트레이더', false, false],
  ['', true, true],
  ['곰', true, false],
  ['북극곰ㅋㅋ', true, true],
  // Vowels that stand alone aren't allowed.
  ['북극곰ㅠㅠ', true, false],
])('the nickname %p (Korean: %p) is correct: %p', (nickname, isKorean, isCorrect) =>
  expect(isNicknameCorrect(nickname, isKorean)).toBe(isCorrect),
)
