import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, refusal, type Answer } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { forgetPayment, keepPayment } from './openPayments'
import { earlierPayments } from './paypal'

afterEach(() => queryClient.clear())

test.each<[string, Answer, unknown]>([
  ['a refusal', () => refusal(5004, 'Not approved'), undefined],
  ['a failing server', () => refusal(5000), { silence: expect.any(Error) }],
])('another payment after %s of the last one', async (_name, check, state) => {
  setCurrentUser(ann)
  keepPayment(ann.id, 'p1')
  fakeService({ 'POST /payment/check/paypal': check })
  expect(await earlierPayments(ann.id)).toEqual(state)
  forgetPayment(ann.id, 'p1')
})
