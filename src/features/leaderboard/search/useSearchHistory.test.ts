import { act, renderHook, waitFor } from '@testing-library/react-native'
import { clearNavigationQueue, NavigationQueue } from '@/core/navigation/navigation'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { kvGetObj, kvSetString } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { useSearchHistory } from './useSearchHistory'

const ann = { id: '7', name: 'Ann', thumbnail: '', is_leader: false, exchange: '' }
const ben = { ...ann, id: '8', name: 'Ben' }

function openWith(history: unknown) {
  kvSetString('searchHistory', typeof history === 'string' ? history : JSON.stringify(history))
  return renderHook(useSearchHistory, withQueries).result
}

beforeEach(() => {
  fakeService({ 'GET /copyleader/me': () => ({ keys: [{ id: 'mine' }] }) })
  setCurrentUser({ id: '1', accessToken: 'token' })
})
afterEach(() => {
  queryClient.clear()
  clearNavigationQueue()
})

test.each([
  ['no text', ''],
  ['no JSON', '[{'],
  ['an empty list', []],
  ['a record', ann],
  ['an entry that is none', [ann, null]],
  ['an entry without a picture', [ann, { id: '8', name: 'Ben' }]],
])('%s is no history', (_case, stored) => {
  expect(openWith(stored).current.searchHistory).toBeUndefined()
})

test('an opened result comes first, in the place of the last one of its name', () => {
  const hook = openWith([ann, ben])
  act(() => hook.current.openProfile({ id: 9, name: 'Ben', is_leader: true }))
  const history = [{ ...ben, id: 9, is_leader: true }, ann]
  expect(hook.current.searchHistory).toEqual(history)
  expect(kvGetObj('searchHistory')).toEqual(history)

  act(() => hook.current.updateSearchHistory([]))
  expect(hook.current.searchHistory).toBeUndefined()
  expect(kvGetObj('searchHistory')).toEqual([])
})

test('what is cleared in one place doesn’t come back from another', () => {
  const [hook, other] = [openWith([ann, ben]), openWith([ann, ben])]
  act(() => other.current.updateSearchHistory([]))
  expect(hook.current.searchHistory).toBeUndefined()
  act(() => hook.current.openProfile(ben))
  expect(kvGetObj('searchHistory')).toEqual([ben])
})

test.each([
  ['a user', { id: 7 }, 'ProfileOther', { id: '7' }],
  ['the own user', { id: 1 }, 'ProfileMine', undefined],
  ['a leader', { id: '1', is_leader: true }, 'CopyLeader', { id: '1', name: 'Ann', thumbnail: '' }],
  [
    'an own leader',
    { id: 'mine', is_leader: true },
    'LeaderControl',
    { id: 'mine', type: 'leader_detail' },
  ],
])('%s opens a page of their own', async (_case, record, name, params) => {
  const hook = openWith([])
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  act(() => hook.current.openProfile({ name: 'Ann', ...record }))
  expect(NavigationQueue.held).toEqual({ name, params })
})
