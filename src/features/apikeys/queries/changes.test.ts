import type { ApiKeyChange, ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { editKey } from './changes'

const key = { key_id: 'k1', exchange: 'bybit', name: 'Mine', api_key: 'public' } as ApiKeyRecord

afterEach(() => {
  queryClient.clear()
  jest.useRealTimers()
})

test.each<[string, Omit<ApiKeyChange, 'id'>, string]>([
  ['a new name', { name: 'Yours' }, 'Nothing was changed.'],
  ['a new key', { access_key: 'new', secret_key: 'new' }, 'Nothing was changed.'],
  ['a new secret alone, which nobody sees', { secret_key: 'new' }, 'No answer came'],
])('when the server fails at %s', async (_what, change, words) => {
  jest.useFakeTimers()
  const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
  setCurrentUser(ann)
  fakeService({ 'POST /key/edit': () => httpStatus(500), 'GET /me': () => ({ keys: [key] }) })
  void editKey(key, change)
  await jest.advanceTimersByTimeAsync(20_000)
  expect(told.mock.lastCall?.[0].message).toContain(words)
})
