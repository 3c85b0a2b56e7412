/*
 * Checks when `useRandomBanner` draws and which events it draws from, with `Math.random` fixed so
 * that each draw has a known result.
 */
import { renderHook } from '@testing-library/react-native'
import type { EventRecord } from '@/features/news/api/events'
import { useRandomBanner } from './useRandomBanner'

const event = (id: string, show_on_account_page = true, thumbnail = 'a.png') =>
  ({ id, show_on_account_page, thumbnail }) as EventRecord

type Props = { events?: EventRecord[]; tries: number }

test('a banner stays until a refresh or another list of events', () => {
  const random = jest.spyOn(Math, 'random')
  // 'hidden' and 'bare' are filtered out, which leaves a, b and c. The array is kept in a constant
  // because the hook compares lists by identity.
  const events = [
    event('hidden', false),
    event('a'),
    event('b'),
    event('c'),
    event('bare', true, ''),
  ]
  // Of three banners, 0.99 gives index floor(2.97) = 2, which is 'c'.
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
  // A new draw would now give 'a', so 'c' on the next line proves that none took place.
  random.mockReturnValue(0)
  expect(shown(events, 0)).toBe('c')
  expect(shown(events, 1)).toBe('a')
  expect(shown([event('d')], 1)).toBe('d')
  // With no banner left, index 0 of an empty list is undefined.
  expect(shown([event('hidden', false)], 1)).toBeUndefined()
  random.mockRestore()
})
