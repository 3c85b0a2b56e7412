import { focusManager, onlineManager } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { MINUTE, SECOND } from '@/core/config/time'
import { apiGet } from '@/core/http/api'
import { quietDataOrThrow } from '@/core/http/results'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { longLived, queryClient } from './queryClient'
import { forgetLoads, reload } from './reload'
import { useLoad, usePagedLoad } from './useLoad'

beforeEach(() => jest.useFakeTimers())
afterEach(async () => {
  focusManager.setFocused(true)
  onlineManager.setOnline(true)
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

test('another try of a fallen screen takes nothing from one that waits beneath it', async () => {
  fakeService({ 'GET /x': () => 'old' })
  const { result, rerender } = renderHook(
    (isInFront: boolean) => useLoad({ ...record, enabled: isInFront }),
    { ...withQueries, initialProps: true },
  )
  await act(() => jest.advanceTimersByTimeAsync(0))
  rerender(false)

  fakeService({ 'GET /x': () => httpStatus(500) })
  act(forgetLoads)
  rerender(true)
  await act(() => jest.advanceTimersByTimeAsync(10 * SECOND))
  expect(result.current.data).toBe('old')
})

const useList = (name = 'rows') =>
  usePagedLoad({
    queryKey: [name],
    queryFn: ({ pageParam }) => quietDataOrThrow(apiGet<string>(`/${name}?page=${pageParam}`)),
    initialPageParam: 0,
    getNextPageParam: (_last, pages) => pages.length,
    select: ({ pages }) => pages,
    staleTime: Infinity,
  })

/** Answers the first page of each list, and fails the others. */
const firstPageOnly = ({ query }: { query: string }) =>
  query.endsWith('=0') ? 'new' : httpStatus(500)

test('lists of which only later pages fail are asked for at turns, whatever else is answered', async () => {
  fakeService({ 'GET /a': () => 'old', 'GET /b': () => 'old', 'GET /c': () => 'old' })
  const { result } = renderHook(() => [useList('a'), useList('b'), useList('c')], withQueries)
  await act(() => jest.advanceTimersByTimeAsync(0))
  for (const list of result.current) await act(async () => list.loadNextPage())

  const { seen } = fakeService({
    'GET /a': firstPageOnly,
    'GET /b': firstPageOnly,
    'GET /c': firstPageOnly,
  })
  const prices = setInterval(() => void apiGet('/price'), 3 * SECOND)
  void queryClient.invalidateQueries()
  await act(() => jest.advanceTimersByTimeAsync(MINUTE))
  const before = seen.length
  await act(() => jest.advanceTimersByTimeAsync(10 * MINUTE))
  clearInterval(prices)
  // Two pages of each list at four turns a minute, beside the prices.
  expect(seen.length - before).toBeLessThan(10 * (3 * 2 * 5 + 20))
  expect(result.current.map(({ data }) => data)).toEqual(Array(3).fill(['old', 'old']))
})

test.each([
  ['fails too', () => httpStatus(500), ['new']],
  ['comes', () => 'next', ['new', 'next']],
])('a list makes up for a failed reload also when its next page %s', async (_how, next, rows) => {
  fakeService({ 'GET /rows': () => 'old' })
  const { result } = renderHook(() => useList(), withQueries)
  await act(() => jest.advanceTimersByTimeAsync(0))

  fakeService({ 'GET /rows': ({ query }) => (query.endsWith('=0') ? httpStatus(500) : next()) })
  void queryClient.invalidateQueries()
  await act(() => jest.advanceTimersByTimeAsync(8 * SECOND))
  void result.current.loadNextPage()
  await act(() => jest.advanceTimersByTimeAsync(8 * SECOND))
  expect(result.current.data![0]).toBe('old')

  fakeService({ 'GET /rows': ({ query }) => (query.endsWith('=0') ? 'new' : next()) })
  await act(() => jest.advanceTimersByTimeAsync(20 * SECOND))
  expect(result.current.data).toEqual(rows)
})

test.each([
  ['the connection is lost', (isBack: boolean) => onlineManager.setOnline(isBack)],
  ['the app is left', (isBack: boolean) => focusManager.setFocused(isBack)],
])('a next page that waits for a failed reload comes though %s meanwhile', async (_how, turn) => {
  fakeService({ 'GET /rows': () => 'old' })
  const { result } = renderHook(() => useList(), withQueries)
  await act(() => jest.advanceTimersByTimeAsync(0))

  fakeService({ 'GET /rows': () => httpStatus(500) })
  const prices = setInterval(() => void apiGet('/price'), SECOND)
  void queryClient.invalidateQueries()
  await act(() => jest.advanceTimersByTimeAsync(9 * SECOND))
  void result.current.loadNextPage()
  await act(() => jest.advanceTimersByTimeAsync(0.5 * SECOND))
  act(() => turn(false))
  await act(() => jest.advanceTimersByTimeAsync(10 * SECOND))

  fakeService({ 'GET /rows': ({ query }) => `new${query}` })
  act(() => turn(true))
  await act(() => jest.advanceTimersByTimeAsync(30 * SECOND))
  clearInterval(prices)
  expect(result.current.data).toEqual(['new?page=0', 'new?page=1'])
})
