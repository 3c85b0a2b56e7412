import {
  GLOBAL_NICKNAME_EXP,
  LOCAL_NICKNAME_EXP,
  PASSWORD_CHAR_EXP,
  PASSWORD_CHECK_MEDIUM_EXP,
  PASSWORD_CHECK_STRONG_EXP,
  PASSWORD_CHECK_WEEK_EXP,
} from './constants'

test('the app is as wide as the phone held upright, however it lay at the start', () => {
  jest.isolateModules(() => {
    const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native')
    jest
      .spyOn(Dimensions, 'get')
      .mockReturnValue({ width: 800, height: 360, scale: 1, fontScale: 1 })
    const started = jest.requireActual<typeof import('./constants')>('./constants')
    expect([started.APP_MAX_WIDTH, started.APP_DEVICE_WIDTH]).toEqual([360, 360])
  })
})

const symbols = "-!#$%&'*+./=?^_,{()}~@|`"

test.each([
  ['abcd123', ''],
  ['abcdefgh', 'weak'],
  ['abcd1234', 'weak medium'],
  ...Array.from(symbols, symbol => [`abcd123${symbol}`, 'weak strong']),
  ['abcd 1234', ''],
  ['abcd1234"', ''],
  ['abcd1234<', ''],
  ['비밀번호1234', ''],
])('the password %s is %s', (password, levels) => {
  const found = [
    PASSWORD_CHECK_WEEK_EXP.test(password) && 'weak',
    PASSWORD_CHECK_MEDIUM_EXP.test(password) && 'medium',
    PASSWORD_CHECK_STRONG_EXP.test(password) && 'strong',
  ]
  expect(found.filter(Boolean).join(' ')).toBe(levels)
})

test('what is being typed is checked letter by letter, and may be empty', () => {
  expect(['', `aZ9${symbols}`, 'a b', 'a"'].map(text => PASSWORD_CHAR_EXP.test(text))).toEqual([
    true,
    true,
    false,
    false,
  ])
})

test.each([
  ['', true, true],
  ['Trader_[9]', true, true],
  ['김ㅋ_9', false, true],
  ['ㅏ', false, false],
  ['a b', false, false],
  ['a-b', false, false],
])('the nickname "%s": global %p, Korean %p', (name, global, local) => {
  expect([GLOBAL_NICKNAME_EXP.test(name), LOCAL_NICKNAME_EXP.test(name)]).toEqual([global, local])
})
