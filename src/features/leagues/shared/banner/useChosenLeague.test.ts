import { act, renderHook } from '@testing-library/react-native'
import type { LeagueRecord } from '../../api/leagues'
import { useChosenLeague } from './useChosenLeague'

test('a league stays chosen with its newest record, until a refresh or other leagues', () => {
  const leagues: LeagueRecord[] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }]
  const joined: LeagueRecord[] = [{ id: 'a' }, { id: 'b', is_joined: true }, { id: 'c' }]
  const { result, rerender } = renderHook(
    ({ list, refetchTry, userId }: { list: LeagueRecord[]; refetchTry: number; userId: string }) =>
      useChosenLeague(userId, list, { refetchTry }),
    { initialProps: { list: leagues, refetchTry: 0, userId: 'ann' } },
  )
  const shown = (list: LeagueRecord[], refetchTry: number, userId = 'ann') => {
    rerender({ list, refetchTry, userId })
    return result.current[0]
  }
  expect(result.current[0]).toBe(leagues[0])
  act(() => result.current[1](leagues[1]!))
  expect(shown(joined, 0)).toBe(joined[1])
  expect(shown([], 0)).toBe(joined[1])
  // It holds the place of the user who has joined.
  expect(shown([], 0, 'ben')).toBeUndefined()
  expect(shown(joined, 1)).toBe(joined[0])
  act(() => result.current[1](joined[2]!))
  expect(shown(joined.slice(1), 1)).toBe(joined[1])
})
