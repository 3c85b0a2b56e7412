import { act, renderHook, waitFor } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { useCacheGetLeagueRank } from '@/features/rankings/queries/rank'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { reloadLeagues, useCacheGetLeagues } from './leagues'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}))

afterEach(() => queryClient.clear())

test('whoever has left a league is shown so in every list of leagues, and in its ranking', async () => {
  let isJoined = true
  fakeService({
    'GET /league': () => [{ id: 'cup', is_active: true, is_joined: isJoined }],
    'GET /rank': () => (isJoined ? [{ id: 'u1' }] : []),
  })
  const useShown = () => {
    const { leagues, allLeagues = [] } = useCacheGetLeagues()
    const { rank } = useCacheGetLeagueRank('u1', 'cup')
    return [...allLeagues, ...leagues].map(league => league.is_joined).concat(rank.length > 0)
  }
  const { result } = renderHook(useShown, withQueries)
  await waitFor(() => expect(result.current).toEqual([true, true, true]))

  isJoined = false
  await act(async () => reloadLeagues())
  await waitFor(() => expect(result.current).toEqual([false, false, false]))
})
