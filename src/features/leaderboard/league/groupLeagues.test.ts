/*
 * Checks the order of the rows that groupLeagues returns, with and without shown leagues.
 */
import { groupLeagues } from './groupLeagues'

test('the leagues that are shown now come first, however the service sorts them', () => {
  const leagues = ['a', 'b', 'c', 'd'].map(id => ({ id }))
  // Here d stands before b and one id matches no league, yet b comes first and the count is 2.
  const shown = ['d', 'b', 'not loaded'].map(id => ({ id, show: 1 }))
  const rows = groupLeagues(leagues, shown, 26)
  expect(rows.map(row => ('count' in row ? row.count : row.id))).toEqual([
    2,
    'b',
    'd',
    26,
    'a',
    'c',
  ])
  expect(groupLeagues(leagues).map(({ id }) => id)).toEqual(['a', 'b', 'c', 'd'])
})
