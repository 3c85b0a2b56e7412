import { act, renderHook, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import type { OrderFilter } from '../api/history'
import { useFetchHistoryList } from './history'

afterEach(() => queryClient.clear())

const row = (created_at: number) => ({ id: String(created_at), created_at })
const cursorOf = (query: string) => Number(new URLSearchParams(query).get('ld'))

test('goes back in time from the oldest row so far, and ends at an empty page', async () => {
  const pages = [[row(500), row(300), row(400)], [row(200)], []]
  const { seen } = fakeService({ 'GET /history/7': () => pages.shift() })
  const { result } = renderHook(() => useFetchHistoryList('user', '7', ''), withQueries)
  expect(result.current.isLoading).toBe(true)
  await waitFor(() => expect(result.current.orders).toHaveLength(3))
  for (let times = 0; times < 4; times++) await act(() => result.current.fetchMore())

  expect(result.current.orders).toHaveLength(4)
  const [first, ...later] = seen.map(({ query }) => cursorOf(query))
  expect(first).toBeGreaterThan(1_700_000_000)
  expect(later).toEqual([300, 200])
})

test('a row without a time leads nowhere, and a page without any other is the last', async () => {
  const pages = [[row(500), { id: 'untimed' }, { id: 'null', created_at: null }], [{ id: 'last' }]]
  const { seen } = fakeService({ 'GET /history/7': () => pages.shift() ?? [row(1)] })
  const { result } = renderHook(() => useFetchHistoryList('user', '7', ''), withQueries)
  await waitFor(() => expect(result.current.orders).toHaveLength(3))
  for (let times = 0; times < 3; times++) await act(() => result.current.fetchMore())

  expect(result.current.orders).toHaveLength(4)
  expect(seen.slice(1).map(({ query }) => cursorOf(query))).toEqual([500])
})

test('an answer that comes after another filter was chosen changes nothing', async () => {
  const answers: Record<string, (rows: unknown) => void> = {}
  fakeService({
    'GET /history/7': ({ query }) =>
      new Promise(resolve => {
        answers[new URLSearchParams(query).get('t')!] = resolve
      }),
  })
  const { result, rerender } = renderHook(
    ({ filter }: { filter: OrderFilter }) => useFetchHistoryList('user', '7', filter),
    { ...withQueries, initialProps: { filter: '' } },
  )
  await waitFor(() => expect(answers['']).toBeDefined())
  rerender({ filter: 'buy' })
  await waitFor(() => expect(answers.buy).toBeDefined())
  await act(async () => answers.buy!([row(2)]))
  await act(async () => answers['']!([row(1), row(3)]))
  await waitFor(() => expect(result.current.orders).toEqual([row(2)]))
})

test('asks for nothing without an id', () => {
  const { seen } = fakeService()
  const { result } = renderHook(() => useFetchHistoryList('key', '', ''), withQueries)
  expect(result.current).toMatchObject({ orders: [], isLoading: false })
  expect(seen).toEqual([])
})
