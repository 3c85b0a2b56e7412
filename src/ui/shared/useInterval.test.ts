import { act, renderHook } from '@testing-library/react-native'
import { useInterval } from './useInterval'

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
