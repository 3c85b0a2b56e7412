/*
 * Checks that rows which repeat or have no id still get distinct keys.
 */
import { keysOfRows } from './keysOfRows'

test('each row has a key of its own, and a trader keeps theirs', () => {
  const [a, b] = [{ id: 'a' }, { id: 'b' }]
  expect(keysOfRows([a, b])).toEqual(['a', 'b'])
  expect(keysOfRows([{ user_id: 'c' }])).toEqual(['c'])
  // The second b becomes "b 2", and the row without ids gets an empty key.
  const keys = keysOfRows([b, a, b, {}])
  expect(keys.slice(0, 2)).toEqual(['b', 'a'])
  expect(new Set(keys).size).toBe(4)
})
