import { act, renderHook } from '@testing-library/react-native'
import { useInterval } from './useInterval'
import { usePrevious } from './usePrevious'

test('the newest callback runs, and a new delay starts a fresh period', () => {
  jest.useFakeTimers()
  const calls: string[] = []
  const { rerender } = renderHook<void, { name: string; delay: number | null }>(
    ({ name, delay }) => useInterval(() => calls.push(name), delay),
    { initialProps: { name: 'a', delay: 1000 } },
  )
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

  pass(700)
  rerender({ name: 'b', delay: 1000 })
  pass(300)
  expect(calls).toEqual(['b'])

  rerender({ name: 'b', delay: null })
  pass(5000)
  rerender({ name: 'c', delay: 1000 })
  pass(999)
  expect(calls).toEqual(['b'])
  pass(1)
  expect(calls).toEqual(['b', 'c'])
})

test('the previous value is that of the last draw', () => {
  const { result, rerender } = renderHook(usePrevious<number>, { initialProps: 5 })
  const seen = [5, 7, 9, 9].map(value => {
    if (value !== 5) rerender(value)
    return result.current
  })
  expect(seen).toEqual([5, 5, 7, 9])
})
