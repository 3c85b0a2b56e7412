import { act, renderHook } from '@testing-library/react-native'
import { MINUTE, SECOND } from '@/core/config/time'
import { apiGet } from '@/core/http/api'
import { quietDataOrThrow } from '@/core/http/results'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { longLived, queryClient } from './queryClient'
import { reload } from './reload'
import { useLoad } from './useLoad'

beforeEach(() => jest.useFakeTimers())
afterEach(async () => {
  queryClient.clear()
  await jest.runOnlyPendingTimersAsync()
  jest.useRealTimers()
})

const record = {
  ...longLived,
  queryKey: ['x'],
  queryFn: () => quietDataOrThrow(apiGet<string>('/x')),
}

test('another try is over when it fails too, and its data comes all the same', async () => {
  fakeService({ 'GET /x': () => httpStatus(500) })
  const { result } = renderHook(() => useLoad(record), withQueries)
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(result.current.failure).toBeInstanceOf(Error)

  const ended = jest.fn()
  void Promise.resolve(result.current.refetch()).then(ended)
  await act(() => jest.advanceTimersByTimeAsync(2500))
  expect(ended).toHaveBeenCalled()

  fakeService({ 'GET /x': () => 'here' })
  await act(() => jest.advanceTimersByTimeAsync(2500))
  expect(result.current).toMatchObject({ data: 'here', failure: undefined })
})

test('what nobody may ask for isn’t asked for by another try', async () => {
  const { seen } = fakeService({ 'GET /x': () => 'here' })
  const { result } = renderHook(() => useLoad({ ...record, enabled: false }), withQueries)
  await act(async () => void result.current.refetch())
  expect(seen).toEqual([])
})

test('a reload that fails ends all the same, and its record comes by itself', async () => {
  fakeService({ 'GET /x': () => 'old' })
  const { result } = renderHook(() => useLoad(record), withQueries)
  await act(() => jest.advanceTimersByTimeAsync(0))

  fakeService({ 'GET /x': () => httpStatus(500) })
  await act(() => reload(record))
  expect(result.current.data).toBe('old')

  fakeService({ 'GET /x': () => 'new' })
  await act(() => jest.advanceTimersByTimeAsync(2500))
  expect(result.current.data).toBe('new')
})

test('reloads during an outage don’t take its pauses away', async () => {
  fakeService({ 'GET /x': () => 'old' })
  renderHook(() => useLoad(record), withQueries)
  await act(() => jest.advanceTimersByTimeAsync(0))

  const { seen } = fakeService({ 'GET /x': () => httpStatus(500) })
  const reloads = setInterval(() => void reload(record), 10 * SECOND)
  await act(() => jest.advanceTimersByTimeAsync(10 * MINUTE))
  clearInterval(reloads)
  // One for each reload, and those of the record itself.
  expect(seen.length).toBeLessThan(60 + 60)
})
