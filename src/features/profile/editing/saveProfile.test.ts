/*
 * Checks that a refused nickname is explained with the date of the latest change known to the
 * server, not with the one that was cached before saving.
 */
import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { meOf } from '@/core/session/useMe'
import { fakeService, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { saveProfile } from './saveProfile'

afterEach(() => queryClient.clear())

test('a refused nickname names the day that follows from a change on another device', async () => {
  const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
  setCurrentUser(ann)
  const known = { id: ann.id, name: 'Ann', last_name_change: '2024-01-01T12:00:00Z' }
  // Counted from this record, the next change would be allowed on 31 January 2024. A message with
  // 2026 in it can therefore only come from what GET /me answers.
  queryClient.setQueryData(meOf(ann.id).queryKey, known)
  fakeService({
    'GET /me': () => ({ ...known, name: 'Anna', last_name_change: '2026-03-01T12:00:00Z' }),
    'POST /edit': () => refusal(5038),
  })
  await saveProfile({ nickname: 'Annie' }, known)
  expect(told.mock.lastCall?.[0].message).toContain('2026')
})
