import { act, renderHook, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useCacheGetLeagues } from './leagues'

afterEach(() => queryClient.clear())

test('a page that is on its way when the list is loaded anew still arrives', async () => {
  let answer = () => {}
  fakeService({
    'GET /league': async ({ query }) => {
      if (query.endsWith('=0')) return [{ id: 'first', end_at: 300, is_active: true }]
      await new Promise<void>(resolve => (answer = resolve))
      return [{ id: 'second', end_at: 200, is_active: true }]
    },
  })
  const { result } = renderHook(useCacheGetLeagues, withQueries)
  await waitFor(() => expect(result.current.leagues).toHaveLength(1))

  await act(async () => void result.current.fetchNextPage())
  await act(async () => void result.current.fetchLeagues())
  answer()
  await waitFor(() => expect(result.current.leagues).toHaveLength(2))
})
