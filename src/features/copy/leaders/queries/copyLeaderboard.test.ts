import { renderHook, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useQueryGetBookmarkedCopyLeaderboard } from './copyLeaderboard'

afterEach(() => queryClient.clear())

test('the favourites of the last time are not shown again', async () => {
  fakeService({ 'GET /copyleader/rank/favorites': () => [{ id: 'harbour' }] })
  const { result, rerender } = renderHook(
    ({ isOnlyFavorite }: { isOnlyFavorite: boolean }) =>
      useQueryGetBookmarkedCopyLeaderboard('', isOnlyFavorite),
    { ...withQueries, initialProps: { isOnlyFavorite: true } },
  )
  await waitFor(() => expect(result.current.data).toHaveLength(1))

  rerender({ isOnlyFavorite: false })
  await waitFor(() => expect(queryClient.getQueryCache().getAll()).toEqual([]))
  rerender({ isOnlyFavorite: true })
  expect(result.current.data).toBeUndefined()
  await waitFor(() => expect(result.current.data).toHaveLength(1))
})
