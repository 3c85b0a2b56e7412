import { act, renderHook, waitFor } from '@testing-library/react-native'
import { apiGet } from '@/core/http/api'
import { queryClient } from '@/core/query/queryClient'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useCacheGetLeagues } from './leagues'
import { pagedRanking, useRanking } from './rank'

afterEach(() => queryClient.clear())

const fullPage = Array.from({ length: 21 }, (_, id) => ({ id, end_at: 300, is_active: true }))

type List = { rows: unknown[]; reload: () => Promise<void>; fetchNextPage: () => Promise<void> }

const useLeagues = (): List => {
  const { leagues, fetchLeagues, fetchNextPage } = useCacheGetLeagues()
  return { rows: leagues, reload: fetchLeagues, fetchNextPage }
}
const useRows = (): List => {
  const { rank, refetch, fetchNextPage } = useRanking(
    pagedRanking(['rows'], offset => apiGet<typeof fullPage>(`/league?end_at=${offset}`)),
    true,
  )
  return { rows: rank, reload: refetch, fetchNextPage }
}

test.each([
  ['leagues', useLeagues],
  ['ranking', useRows],
])('of the %s, a page that is on its way during a reload still arrives', async (_name, useList) => {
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

  // A list that has only just been loaded isn't loaded again.
  queryClient.setQueriesData({}, rows => rows, { updatedAt: 1 })
  await act(async () => void result.current.fetchNextPage())
  await waitFor(() => expect(answer).toBeDefined())
  await act(async () => void result.current.reload())
  answer?.()
  await waitFor(() => expect(result.current.rows).toHaveLength(22))
})
