import {
  focusManager,
  InfiniteQueryObserver,
  onlineManager,
  QueryObserver,
} from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { HOUR, MINUTE, SECOND } from '@/core/config/time'
import { Alert } from '@/core/feedback/Alert'
import { apiGet } from '@/core/http/api'
import { dataOr, quietDataOrThrow } from '@/core/http/results'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { tellAgain, useFailure } from './failedLoads'
import { addId, patch } from './patch'
import { longLived, queryClient } from './queryClient'

beforeEach(() => jest.useFakeTimers())
afterEach(async () => {
  queryClient.clear()
  await jest.runOnlyPendingTimersAsync()
  jest.useRealTimers()
})

test.each([
  ['a refusal', 1, () => refusal(5000, 'No')],
  ['a failed server', 4, () => httpStatus(500)],
  ['a server that says so itself', 4, () => refusal(5000)],
  ['silence', 4, () => Promise.reject(new Error('no network'))],
])('a screen that meets with %s asks so many times: %i', async (_what, times, answer) => {
  const { seen } = fakeService({ 'GET /x': answer })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  queryClient.fetchQuery({ queryKey: ['x'], queryFn }).catch(() => {})
  await jest.advanceTimersByTimeAsync(60_000)
  expect(seen).toHaveLength(times)
})

test.each([
  ['silence', () => Promise.reject(new Error('no network'))],
  ['a failed server', () => httpStatus(500)],
  ['a server that says so itself', () => refusal(5000)],
])('after %s a screen says so, and gets its data with the next answer', async (_what, answer) => {
  fakeService({ 'GET /x': answer })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  const screen = new QueryObserver(queryClient, { queryKey: ['x'], queryFn })
  const leave = screen.subscribe(() => {})
  const { result } = renderHook(() => useFailure(['x']))
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(result.current).toBeUndefined()
  await act(() => jest.advanceTimersByTimeAsync(8000))
  expect(result.current).toBeInstanceOf(Error)

  fakeService({ 'GET /x': () => 'here' })
  await act(() => apiGet('/other'))
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(screen.getCurrentResult().data).toBe('here')
  expect(result.current).toBeUndefined()
  leave()
})

test.each([
  ['with the next answer', () => apiGet('/other')],
  ['by itself', () => jest.advanceTimersByTimeAsync(10 * SECOND)],
])('a reload that failed after a change is made up for %s', async (_when, wait) => {
  fakeService({ 'GET /x': () => ['old'] })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  const screen = new QueryObserver(queryClient, { queryKey: ['x'], queryFn })
  const leave = screen.subscribe(() => {})
  await jest.advanceTimersByTimeAsync(0)

  fakeService({ 'GET /x': () => httpStatus(500) })
  void queryClient.invalidateQueries({ queryKey: ['x'] })
  await jest.advanceTimersByTimeAsync(8 * SECOND)
  patch(['x'], addId('by hand'))
  expect(screen.getCurrentResult().data).toEqual(['old', 'by hand'])

  const { sent } = fakeService({ 'GET /x': () => ['new'] })
  await wait()
  await jest.advanceTimersByTimeAsync(0)
  expect(screen.getCurrentResult().data).toEqual(['new'])
  await apiGet('/other')
  await jest.advanceTimersByTimeAsync(MINUTE)
  expect(sent('GET /x')).toHaveLength(1)
  leave()
})

test('neither a next page that failed nor what is only out of date has its rows loaded again', async () => {
  fakeService({ 'GET /x': () => ['row'] })
  const screen = new InfiniteQueryObserver(queryClient, {
    queryKey: ['x'],
    queryFn: () => quietDataOrThrow(apiGet('/x')),
    initialPageParam: 0,
    getNextPageParam: () => 1,
  })
  const leave = screen.subscribe(() => {})
  await jest.advanceTimersByTimeAsync(0)
  const { sent } = fakeService({ 'GET /x': () => httpStatus(500) })
  void screen.fetchNextPage()
  await jest.advanceTimersByTimeAsync(8 * SECOND)
  const tries = sent('GET /x').length
  await apiGet('/other')
  await jest.advanceTimersByTimeAsync(MINUTE)
  expect(sent('GET /x')).toHaveLength(tries)

  queryClient.setQueryData(['x'], { pages: [['row']], pageParams: [0] })
  void queryClient.invalidateQueries({ queryKey: ['x'], refetchType: 'none' })
  await apiGet('/other')
  await jest.advanceTimersByTimeAsync(MINUTE)
  expect(sent('GET /x')).toHaveLength(tries)
  leave()
})

test.each([
  [3, 3],
  [4, 0],
])(
  'a list of %i pages loads so many of them by itself after an outage: %i',
  async (count, loaded) => {
    const queryFn = () => quietDataOrThrow(apiGet('/x'))
    const pages = Array<string>(count).fill('row')
    queryClient.setQueryData(['x'], { pages, pageParams: pages.map(() => 0) })
    const screen = new InfiniteQueryObserver(queryClient, {
      queryKey: ['x'],
      queryFn,
      initialPageParam: 0,
      getNextPageParam: () => 1,
      staleTime: MINUTE,
    })
    const leave = screen.subscribe(() => {})
    fakeService({ 'GET /x': () => httpStatus(500) })
    void queryClient.invalidateQueries({ queryKey: ['x'] })
    await jest.advanceTimersByTimeAsync(8 * SECOND)

    const { sent } = fakeService({ 'GET /x': () => 'row' })
    await apiGet('/other')
    queryClient.mount()
    onlineManager.setOnline(false)
    onlineManager.setOnline(true)
    await jest.advanceTimersByTimeAsync(MINUTE)
    expect(sent('GET /x')).toHaveLength(loaded)
    queryClient.unmount()
    leave()
  },
)

test('a long outage is no reason to ask ever on, and over with the first answer', async () => {
  const { seen } = fakeService({ 'GET /x': () => httpStatus(503) })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  const screen = new QueryObserver(queryClient, { ...longLived, queryKey: ['x'], queryFn })
  const leave = screen.subscribe(() => {})
  await jest.advanceTimersByTimeAsync(HOUR)
  expect(seen.length).toBeGreaterThan(90)
  expect(seen.length).toBeLessThan(300)

  const { sent } = fakeService({ 'GET /x': () => 'here' })
  await apiGet('/other')
  await jest.advanceTimersByTimeAsync(10)
  expect(screen.getCurrentResult().data).toBe('here')
  expect(sent('GET /x')).toHaveLength(1)
  leave()
})

test.each([
  ['a screen', {}],
  ['what the whole app leans on', longLived],
])('%s asks ever more rarely for what fails alone', async (_what, options) => {
  const { sent } = fakeService({ 'GET /x': () => httpStatus(500), 'GET /price': () => 1 })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  const screen = new QueryObserver(queryClient, { ...options, queryKey: ['x'], queryFn })
  const leave = screen.subscribe(() => {})
  const prices = setInterval(() => void apiGet('/price'), 3 * SECOND)
  await jest.advanceTimersByTimeAsync(HOUR)
  expect(sent('GET /x').length).toBeLessThan(700)
  clearInterval(prices)
  leave()
})

test('whoever takes up the app after a while gets what is there now, and after a moment what was', async () => {
  let price = 1
  fakeService({ 'GET /price': () => price })
  const queryFn = () => quietDataOrThrow(apiGet('/price'))
  const screen = new QueryObserver(queryClient, { queryKey: ['price'], queryFn })
  const leave = screen.subscribe(() => {})
  queryClient.mount()
  const returnAfter = async (minutes: number) => {
    focusManager.setFocused(false)
    await jest.advanceTimersByTimeAsync(minutes * 60_000)
    price += 1
    focusManager.setFocused(true)
    await jest.advanceTimersByTimeAsync(0)
    return screen.getCurrentResult().data
  }
  expect(await returnAfter(1)).toBe(1)
  expect(await returnAfter(10)).toBe(3)
  queryClient.unmount()
  leave()
})

test('what was loaded before the clock was put back is loaded again at the return', async () => {
  const { seen } = fakeService({ 'GET /alarms': () => [] })
  const queryFn = () => quietDataOrThrow(apiGet('/alarms'))
  const options = { queryKey: ['alarms'], queryFn, staleTime: HOUR }
  const leave = new QueryObserver(queryClient, options).subscribe(() => {})
  queryClient.mount()
  await jest.advanceTimersByTimeAsync(0)

  focusManager.setFocused(false)
  jest.setSystemTime(Date.now() - 3 * HOUR)
  focusManager.setFocused(true)
  await jest.advanceTimersByTimeAsync(0)
  expect(seen).toHaveLength(2)
  queryClient.unmount()
  leave()
})

test('a refusal is told once, until the load has succeeded or the user asks again', async () => {
  const show = jest.fn()
  Alert.setRef({ show, hide() {} })
  const load = (answer: unknown) => {
    fakeService({ 'GET /x': () => answer })
    const queryFn = () => dataOr(apiGet('/x'), 'nothing')
    return queryClient.fetchQuery({ queryKey: ['x'], queryFn }).catch(() => {})
  }
  const timesTold = []
  const no = refusal(5000, 'No')
  for (const answer of [no, no, 'here', no, no]) {
    await load(answer)
    timesTold.push(show.mock.calls.length)
  }
  tellAgain()
  await load(no)
  expect([...timesTold, show.mock.calls.length]).toEqual([1, 1, 1, 2, 2, 3])
})
