import { act, renderHook, waitFor } from '@testing-library/react-native'
import { apiGet } from '@/core/http/api'
import { queryClient } from '@/core/query/queryClient'
import { useCacheGetLeagues } from '@/features/leagues/queries/leagues'
import { pagedRanking, useRanking } from '@/features/rankings/queries/rank'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'

afterEach(() => queryClient.clear())

const fullPage = Array.from({ length: 21 }, (_, id) => ({ id, end_at: 300, is_active: true }))

type List = {
  rows: unknown[]
  reload: () => unknown
  fetchNextPage: () => unknown
  nextPageFailure?: Error
}

const useLeagues = (): List => {
  const { leagues, fetchLeagues, ...paging } = useCacheGetLeagues()
  return { rows: leagues, reload: fetchLeagues, ...paging }
}
const useRows = (): List => {
  const { rank, refetch, ...paging } = useRanking(
    pagedRanking(['rows'], offset => apiGet<typeof fullPage>(`/league?end_at=${offset}`)),
    true,
  )
  return { rows: rank, reload: refetch, ...paging }
}

const lists = [
  ['leagues', useLeagues],
  ['ranking', useRows],
] as const

// A list that has only just been loaded isn't loaded again.
const makeStale = () => queryClient.setQueriesData({}, rows => rows, { updatedAt: 1 })

test.each(lists)('%s: a page on its way during a reload still arrives', async (_name, useList) => {
  let answer: (() => void) | undefined
  fakeService({
    'GET /league': async ({ query }) => {
      if (query.endsWith('=0')) return fullPage
      await new Promise<void>(resolve => (answer = resolve))
      return [{ id: 'last', end_at: 200, is_active: true }]
    },
  })
  const { result } = renderHook(useList, withQueries)
  await waitFor(() => expect(result.current.rows).toHaveLength(21))

  makeStale()
  await act(async () => void result.current.fetchNextPage())
  await waitFor(() => expect(answer).toBeDefined())
  await act(async () => void result.current.reload())
  answer?.()
  await waitFor(() => expect(result.current.rows).toHaveLength(22))
})

test.each(lists)('%s: a reload ends before the next page comes', async (_name, useList) => {
  fakeService({ 'GET /league': () => fullPage })
  const { result } = renderHook(useList, withQueries)
  await waitFor(() => expect(result.current.rows).toHaveLength(21))

  let answer: (() => void) | undefined
  fakeService({
    'GET /league': async ({ query }) => {
      if (!query.endsWith('=0')) return [{ id: 'last', end_at: 200, is_active: true }]
      await new Promise<void>(resolve => (answer = resolve))
      return fullPage.map(row => ({ ...row, name: 'new' }))
    },
  })
  makeStale()
  await act(async () => void result.current.reload())
  await waitFor(() => expect(answer).toBeDefined())
  await act(async () => void result.current.fetchNextPage())
  answer?.()
  await waitFor(() => expect(result.current.rows).toHaveLength(22))
  expect(result.current.rows[0]).toMatchObject({ name: 'new' })
})

test.each(lists)(
  '%s: what comes when its reader has left is there at the return',
  async (_name, useList) => {
    let answer: (() => void) | undefined
    fakeService({
      'GET /league': async () => {
        await new Promise<void>(resolve => (answer = resolve))
        return fullPage
      },
    })
    const { unmount } = renderHook(useList, withQueries)
    await waitFor(() => expect(answer).toBeDefined())
    unmount()
    await act(async () => answer?.())
    const { result } = renderHook(useList, withQueries)
    expect(result.current.rows).toHaveLength(21)
  },
)

test.each(lists)('%s: a refused page is told of, until it comes', async (_name, useList) => {
  let nextPage: unknown = refusal(5000, 'Not now.')
  fakeService({ 'GET /league': ({ query }) => (query.endsWith('=0') ? fullPage : nextPage) })
  const { result } = renderHook(useList, withQueries)
  await waitFor(() => expect(result.current.rows).toHaveLength(21))

  await act(async () => result.current.fetchNextPage())
  await waitFor(() => expect(result.current.nextPageFailure).toBeDefined())
  expect(result.current.rows).toHaveLength(21)
  makeStale()
  await act(async () => result.current.reload())
  expect(result.current.nextPageFailure).toBeDefined()
  nextPage = [{ id: 'last', end_at: 200, is_active: true }]
  await act(async () => result.current.fetchNextPage())
  await waitFor(() => expect(result.current.nextPageFailure).toBeUndefined())
  expect(result.current.rows).toHaveLength(22)
})

test('a page that a failing server has kept back comes after the next reload', async () => {
  jest.useFakeTimers()
  let nextPage = (): unknown => httpStatus(500)
  fakeService({ 'GET /league': ({ query }) => (query.endsWith('=0') ? fullPage : nextPage()) })
  const { result } = renderHook(useRows, withQueries)
  await waitFor(() => expect(result.current.rows).toHaveLength(21))
  await act(async () => void result.current.fetchNextPage())
  await waitFor(() => expect(result.current.nextPageFailure).toBeDefined())

  nextPage = () => [{ id: 'last' }]
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  await waitFor(() => expect(result.current.rows).toHaveLength(22))
  jest.useRealTimers()
})

test('a reload that has failed is made up for before the next page comes', async () => {
  fakeService({ 'GET /league': () => fullPage })
  const { result } = renderHook(useRows, withQueries)
  await waitFor(() => expect(result.current.rows).toHaveLength(21))
  jest.useFakeTimers()
  fakeService({ 'GET /league': () => httpStatus(500) })
  void queryClient.invalidateQueries()
  await act(() => jest.advanceTimersByTimeAsync(8000))

  const newPage = fullPage.map(row => ({ ...row, name: 'new' }))
  fakeService({
    'GET /league': ({ query }) => (query.endsWith('=0') ? newPage : [{ id: 'last' }]),
  })
  await act(async () => result.current.fetchNextPage())
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(result.current.rows).toHaveLength(22)
  expect(result.current.rows[0]).toMatchObject({ name: 'new' })
  jest.useRealTimers()
})

test.each([
  [1, 10],
  [3, 3],
  [7, 2],
])('a ranking of %p pages is loaded %p times in ten minutes', async (pages, reloads) => {
  jest.useFakeTimers()
  const { sent } = fakeService({ 'GET /league': () => fullPage })
  const { result, unmount } = renderHook(useRows, withQueries)
  await waitFor(() => expect(result.current.rows).toHaveLength(21))
  for (let page = 2; page <= pages; page++) await act(async () => result.current.fetchNextPage())
  await waitFor(() => expect(result.current.rows).toHaveLength(21 * pages))
  const before = sent('GET /league').length

  await act(() => jest.advanceTimersByTimeAsync(10.5 * 60_000))
  expect(sent('GET /league')).toHaveLength(before + pages * reloads)
  unmount()
  jest.useRealTimers()
})
