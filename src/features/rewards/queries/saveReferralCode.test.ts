import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { saveReferralCode } from './saveReferralCode'

afterEach(() => queryClient.clear())

test.each([
  ['saved on another device', 'FRIEND24', true],
  ['beside which another one is saved', 'OTHER', false],
])('a refused code, %s', async (_case, used_referral_code, isSaved) => {
  setCurrentUser(ann)
  const tell = jest.fn()
  fakeService({
    'GET /me': () => ({ id: ann.id, used_referral_code }),
    'POST /edit': () => refusal(5017),
  })
  expect(Boolean(await saveReferralCode('FRIEND24', tell))).toBe(isSaved)
  expect(tell).toHaveBeenCalledTimes(isSaved ? 0 : 1)
})
