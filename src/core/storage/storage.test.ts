import { act, renderHook } from '@testing-library/react-native'
import * as SecureStore from 'expo-secure-store'
import {
  useStoredBoolean,
  useStoredJson,
  useStoredList,
  useStoredNumber,
  useStoredString,
} from './bindings'
import * as store from './store'
import { useLocalStoreByUserId } from './useLocalStoreByUserId'

const key = 'key'

beforeEach(() => [key, 'Campaign_logout_user'].forEach(each => store.kvRemove(each)))

test.each([
  ['an empty text', () => store.kvSetString(key, ''), store.kvGetString, null],
  ['false', () => store.kvSetBoolean(key, false), store.kvGetBoolean, null],
  ['0', () => store.kvSetNumber(key, 0), store.kvGetNumber, null],
  ['7', () => store.kvSetNumber(key, 7), store.kvGetNumber, 7],
  ['true', () => store.kvSetBoolean(key, true), store.kvGetBoolean, true],
  ['half of a record', () => store.kvSetString(key, '{"a":'), store.kvGetObj, null],
  ['0 as a record', () => store.kvSetObj(key, 0), store.kvGetObj, 0],
  ['false as a record', () => store.kvSetObj(key, false), store.kvGetObj, false],
])('%s is read back as the readers expect it', (_what, write, read, value) => {
  write()
  expect(read(key)).toBe(value)
})

test.each([
  ['a record', { a: 1 }, []],
  ['a text', 'a', []],
  ['a list with a gap', [null, 'a'], ['a']],
])('where a list is kept, %s is no reason to fail', (_what, stored, list) => {
  store.kvSetObj(key, stored)
  const { result } = renderHook(() => useStoredList(key))
  expect([store.kvGetList(key), result.current[0]]).toEqual([list, list])
})

test('what has no JSON form leaves the value as it was', () => {
  const circle: { self?: object } = {}
  circle.self = circle
  store.kvSetObj(key, { a: 1 })
  store.kvSetObj(key, undefined)
  store.kvSetObj(key, circle)
  expect(store.kvGetObj(key)).toEqual({ a: 1 })
})

test('a binding and the plain functions see the same record at once', () => {
  const { result } = renderHook(() => useStoredJson<{ a: number }>(key))
  expect(result.current[0]).toBeUndefined()
  act(() => store.kvSetObj(key, { a: 1 }))
  const [first] = result.current
  expect(first).toEqual({ a: 1 })
  act(() => store.kvSetObj(key, { a: 1 }))
  expect(result.current[0]).toBe(first)
  act(() => result.current[1]({ a: 2 }))
  expect(store.kvGetObj(key)).toEqual({ a: 2 })
  act(() => result.current[1](undefined))
  expect(store.getStore().getString(key)).toBeUndefined()
})

test.each([
  ['a text', useStoredString, 'a'],
  ['false', useStoredBoolean, false],
  ['0', useStoredNumber, 0],
])('every binding of a key follows a change to %s', (_what, useStored, value) => {
  const bind = () => renderHook(() => useStored(key)).result
  const [one, other] = [bind(), bind()]
  act(() => one.current[1](value as never))
  expect(other.current[0]).toBe(value)
})

test('what the device refuses to keep holds for the run, for bindings too', () => {
  const broken = jest.spyOn(SecureStore, 'getItem').mockImplementation(() => {
    throw new Error('The key storage is busy')
  })
  const ofUser = store.userStore('9')
  const { result } = renderHook(() => useStoredString(key, ofUser))
  const seen = () => [store.kvGetString(key, ofUser), result.current[0]]
  act(() => store.kvSetString(key, 'a', ofUser))
  expect(seen()).toEqual(['a', 'a'])
  act(() => store.kvRemove(key, ofUser))
  expect(seen()).toEqual([null, undefined])
  act(() => store.kvSetString(key, 'b', ofUser))
  broken.mockRestore()
  expect(seen()).toEqual(['b', 'b'])
  act(() => store.kvSetString(key, 'c', ofUser))
  expect(seen()).toEqual(['c', 'c'])
})

test("a record of one user is the same in and outside components, and nobody else's", () => {
  const [mine, theirs] = [store.userStore('7'), store.userStore('8')]
  const { result } = renderHook(() => useStoredJson<string[]>(key, mine))
  act(() => store.kvSetObj(key, ['a'], mine))
  expect(result.current[0]).toEqual(['a'])
  act(() => store.kvSetObj(key, ['b'], theirs))
  act(() => store.kvSetObj(key, ['c']))
  expect(result.current[0]).toEqual(['a'])
  act(() => result.current[1](['a', 'd']))
  expect([mine, theirs, undefined].map(of => store.kvGetObj(key, of))).toEqual([
    ['a', 'd'],
    ['b'],
    ['c'],
  ])
})

test.each([
  [undefined, 'Campaign_logout_user'],
  ['', 'Campaign_'],
  ['7', 'Campaign_7'],
])('the list of the user %p is kept under "%s"', (userId, expected) => {
  const { result, rerender } = renderHook(() => useLocalStoreByUserId('Campaign', userId))
  const { key: ofUser, neverAgainEvents, setNeverAgainEvents } = result.current
  expect([ofUser, neverAgainEvents]).toEqual([expected, []])
  setNeverAgainEvents(ofUser, ['a'])
  rerender({})
  expect(store.kvGetObj(expected)).toEqual(['a'])
  expect(result.current.neverAgainEvents).toEqual(['a'])

  // Two prompts that began with the same list lose nothing of each other.
  for (const added of ['b', 'c']) setNeverAgainEvents(ofUser, ['a', added])
  expect(store.kvGetObj(expected)).toEqual(['a', 'b', 'c'])
})

test('what a guest has put away stays so for whoever signs in, and not the other way round', () => {
  const [ofGuest, ofUser] = [undefined, '8'].map(
    userId => renderHook(() => useLocalStoreByUserId('Campaign', userId)).result,
  )
  for (const [list, id] of [
    [ofGuest, 'a'],
    [ofUser, 'b'],
  ] as const)
    act(() => list!.current.setNeverAgainEvents(list!.current.key, [id]))
  expect([ofUser, ofGuest].map(list => list!.current.neverAgainEvents)).toEqual([['a', 'b'], ['a']])
})
