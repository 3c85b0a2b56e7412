import { compareString, isEmptyArray, isEmptyObject, mapToObject, shortAddress } from './utilities'

test('nothing is what has no entries', () => {
  expect([undefined, null, 0, '', {}].map(isEmptyObject)).not.toContain(false)
  expect(isEmptyObject({ a: undefined })).toBe(false)
  expect([isEmptyArray(undefined), isEmptyArray([]), isEmptyArray([0])]).toEqual([
    true,
    true,
    false,
  ])
})

test.each([
  ['abcdefghijklmnopqrst', undefined, 'abcde.....pqrst'],
  ['123456789', 2, '123456789'],
  ['1234567890', 10, '1234567890'],
  ['1234567890', 2, '12.....90'],
  [undefined, undefined, ''],
])('shortAddress of %p, keeping %p, gives %p', (text, keep, short) =>
  expect(shortAddress(text, keep)).toBe(short),
)

test('a map from outside becomes a plain record, whatever its keys', () => {
  const record = mapToObject(
    new Map([
      ['__proto__', 'x'],
      ['id', '1'],
    ]),
  )
  expect(Object.keys(record)).toEqual(['__proto__', 'id'])
  expect(mapToObject()).toEqual({})
})

test('texts are ordered by their characters, not by a language', () => {
  expect(['b', 'a', 'Z', 'b'].sort(compareString)).toEqual(['Z', 'a', 'b', 'b'])
})
