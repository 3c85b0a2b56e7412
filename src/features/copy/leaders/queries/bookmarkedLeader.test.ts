import { act, renderHook, waitFor } from '@testing-library/react-native'
import { Alert } from '@/core/feedback/Alert'
import { currentToast } from '@/core/feedback/showToast'
import { clearNavigationQueue, NavigationQueue } from '@/core/navigation/navigation'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { cellStore } from '@/core/state/cells'
import { fakeService, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { useBookmarkedLeader } from './bookmarkedLeader'

const leaders = (count: number) => Array.from({ length: count }, (_, id) => `${id}`)
const toast = () => cellStore.get(currentToast)?.options.text

async function openWith(bookmarks: string[], onView?: () => void) {
  const service = fakeService({ 'GET /leader/bookmark/simple': () => bookmarks })
  const { result } = renderHook(() => useBookmarkedLeader(onView), withQueries)
  await waitFor(() => expect(result.current.bookmarkedLeader).toEqual(bookmarks))
  return { ...service, hook: result }
}

beforeEach(() => setCurrentUser(ann))
afterEach(() => {
  queryClient.clear()
  clearNavigationQueue()
  cellStore.set(currentToast, undefined)
})

test('a guest is led to the log-in, and nothing is sent', () => {
  setCurrentUser()
  const { seen } = fakeService()
  const { result } = renderHook(() => useBookmarkedLeader(), withQueries)
  act(() => result.current.handleBookmark('7'))
  expect(NavigationQueue.held?.name).toBe('Login')
  expect(seen).toEqual([])
})

test('a new favourite shows at once, and its toast leads to the favourites', async () => {
  const onView = jest.fn()
  const { hook, sent } = await openWith(['1'], onView)
  act(() => hook.current.handleBookmark('7'))
  await waitFor(() => expect(hook.current.isBookmarkedLeader('7')).toBe(true))
  expect(sent('POST /leader/bookmark')[0]?.body).toEqual({ target_id: '7' })
  expect(toast()).toBe('Added to your favorites.')

  cellStore.get(currentToast)?.options.onPress?.()
  expect(onView).toHaveBeenCalled()
  expect(NavigationQueue.held).toMatchObject({
    name: 'CopyTradingTab',
    params: { screen: 'CopyLeaderboard', params: { isOnlyFavorite: true } },
  })
})

test('with 50 favourites none can be added, but one can be removed', async () => {
  const { hook, sent } = await openWith(leaders(50))
  act(() => hook.current.handleBookmark('new'))
  await waitFor(() => expect(toast()).toBe('You can favorite up to 50 users.'))
  expect(sent('POST /leader/bookmark')).toEqual([])
  act(() => hook.current.handleBookmark('0'))
  await waitFor(() => expect(hook.current.isBookmarkedLeader('0')).toBe(false))
})

test('favourites that were removed on another device make room for a new one', async () => {
  const { hook } = await openWith(leaders(50))
  const { sent } = fakeService({ 'GET /leader/bookmark/simple': () => leaders(30) })
  act(() => hook.current.handleBookmark('new'))
  await waitFor(() => expect(hook.current.isBookmarkedLeader('new')).toBe(true))
  expect(sent('POST /leader/bookmark')).toHaveLength(1)
  expect(toast()).toBe('Added to your favorites.')
})

test('two quick taps look for room once: a later answer could lack what was added', async () => {
  const { hook } = await openWith(leaders(50))
  const { sent } = fakeService({ 'GET /leader/bookmark/simple': () => leaders(30) })
  act(() => hook.current.handleBookmark('tapped twice'))
  act(() => hook.current.handleBookmark('tapped twice'))
  await waitFor(() => expect(hook.current.isBookmarkedLeader('tapped twice')).toBe(true))
  expect(sent('GET /leader/bookmark/simple')).toHaveLength(1)
})

test('a refused favourite is not shown as one, and its refusal not taken for that of a copy', async () => {
  const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
  const { hook } = await openWith([])
  fakeService({
    'GET /leader/bookmark/simple': () => [],
    'POST /leader/bookmark': () => refusal(5000, 'No'),
  })
  await act(() => hook.current.mutateBookmarkedLeader('8'))
  expect(hook.current.isBookmarkedLeader('8')).toBe(false)
  expect(toast()).toBeUndefined()
  expect(told.mock.lastCall?.[0].message).toBe('Favorite: No')
})
