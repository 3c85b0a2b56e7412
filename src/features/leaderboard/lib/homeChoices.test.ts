/*
 * Tests the banner that useRandomBanner picks, the league that useChosenLeague holds and the
 * colours that getBannerColors returns. Each hook test works on a single rendered hook, so every
 * expectation starts from the state that the steps before it have left, and their order matters.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { EventRecord } from '@/features/news/api/events'
import type { LeagueRecord } from '../api/leagues'
import { getBannerColors } from './getBannerColors'
import { useChosenLeague } from './useChosenLeague'
import { useRandomBanner } from './useRandomBanner'

const event = (id: string, show_on_account_page = true) =>
  ({ id, show_on_account_page }) as EventRecord

type Props = { events?: EventRecord[]; tries: number }

test('a banner stays until a refresh or another list of events', () => {
  const random = jest.spyOn(Math, 'random')
  const events = [event('hidden', false), event('a'), event('b'), event('c')]
  // A value near 1 picks the last of the events that may be shown, c, and 0 the first of them, a.
  // If the hidden event counted, 0 would pick that one.
  random.mockReturnValue(0.99)
  const { result, rerender } = renderHook(
    ({ events, tries }: Props) => useRandomBanner(events, tries),
    { initialProps: { tries: 0 } as Props },
  )
  const shown = (events: EventRecord[], tries: number) => {
    rerender({ events, tries })
    return result.current?.id
  }
  expect(result.current).toBeUndefined()
  expect(shown(events, 0)).toBe('c')
  random.mockReturnValue(0)
  // A new draw would now give a, so c proves that a plain rerender doesn't draw again.
  expect(shown(events, 0)).toBe('c')
  expect(shown(events, 1)).toBe('a')
  expect(shown([event('d')], 1)).toBe('d')
  expect(shown([event('hidden', false)], 1)).toBeUndefined()
  random.mockRestore()
})

test('a league stays chosen with its newest record, until a refresh or other leagues', () => {
  const leagues: LeagueRecord[] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }]
  // The same ids in new objects: toBe compares identity, so it tells a newer record from the older
  // one with the same id.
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

// The result has at least two colours in each case: a single one is doubled, and three are kept as
// they are. One blank entry is enough to drop the whole list for the plain colour.
test.each([
  [undefined, ['plain', 'plain']],
  [[], ['plain', 'plain']],
  [
    ['red', ' '],
    ['plain', 'plain'],
  ],
  [['red'], ['red', 'red']],
  [
    ['red', 'green', 'blue'],
    ['red', 'green', 'blue'],
  ],
])('a banner of the colours %j lies on %j', (colors, ground) =>
  expect(getBannerColors(colors, 'plain')).toEqual(ground),
)
