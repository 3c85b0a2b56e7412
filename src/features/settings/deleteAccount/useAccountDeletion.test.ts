/*
 * Runs the deletion hook against a fake service with three stored accounts, of which ann is the
 * current one. The cases cover failures followed by a second try, a lost answer, a sign-out from
 * elsewhere and a sheet closed before the answer. Each checks the step shown or who is signed in
 * afterwards.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Alert } from '@/core/feedback/Alert'
import { ApiStatus } from '@/core/http/api'
import { updateAccount } from '@/core/session/accounts'
import { signedInId } from '@/core/session/currentUser'
import { logoutEndedUser } from '@/core/session/signInOut'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetObj } from '@/core/storage/store'
import { fakeService, httpStatus, refusal, type Answer } from '@/testing/fakeService'
import { ann, ben, cleo } from '@/testing/people'
import { useAccountDeletion } from './useAccountDeletion'
import { DeleteSTEP } from './useDeleteAccountControl'

// After silence the service is asked again, and once more 5 and 15 seconds later.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }))
// Keeps the fake clock from reaching the next test.
afterEach(() => jest.useRealTimers())

/**
 * Stores the accounts before the hook is rendered, because it remembers the user at its first
 * render. The one step forward puts it at the typed confirmation, and sent counts the deletion
 * requests so far.
 */
function start(answer: Answer) {
  kvSetObj(StorageKeys.UserKey, ann)
  kvSetObj(StorageKeys.Accounts, [ann, ben, cleo])
  const { sent } = fakeService({ 'DELETE /account': answer })
  const { result } = renderHook(useAccountDeletion)
  act(() => result.current.onNextStep())
  return { deletion: result, sent: () => sent('DELETE /account').length }
}

test.each<[string, Answer]>([
  ['a refusal', () => refusal(5000)],
  ['a failed server', () => httpStatus(500)],
  ['an answer without success', () => ({ success: false })],
  ['silence', () => Promise.reject(new Error('offline'))],
])('after %s the account is still there, and can be deleted', async (_, failure) => {
  // Replaced later in the test, which works because start gets a function that looks the variable
  // up at each request.
  let answer = failure
  const { deletion, sent } = start(request => answer(request))
  await act(async () => {
    // Started without an await, since the timers have to be run while it is waiting.
    const ending = deletion.current.deleteAccount()
    await jest.runAllTimersAsync()
    await ending
  })
  // The failure leaves the user at the confirmation, with the button free for another try.
  expect(deletion.current).toMatchObject({ deleteStep: DeleteSTEP.STEP_2, isDeleting: false })

  answer = () => ({ success: true })
  // Two quick presses are one deletion.
  await act(async () => {
    await Promise.all([deletion.current.deleteAccount(), deletion.current.deleteAccount()])
  })
  // One request from the failed attempt and one for the two presses together.
  expect(sent()).toBe(2)
  expect(deletion.current.deleteStep).toBe(DeleteSTEP.STEP_3)
  // Success alone signs nobody out; that takes the closing of the sheet, after which ben is next.
  expect(signedInId()).toBe('ann')
  act(() => deletion.current.afterClosing())
  expect(signedInId()).toBe('ben')
  expect(deletion.current.deleteStep).toBe(DeleteSTEP.STEP_1)
})

test('an account that is gone though the answer was lost is told of as after the answer', async () => {
  const { deletion } = start(() => null)
  // Takes the place of the service set up by start: the deletion ends in a 504, and the question
  // after it finds the user deleted.
  fakeService({
    'DELETE /account': () => httpStatus(504),
    'GET /me': () => refusal(ApiStatus.UserDeleted),
  })
  await act(() => deletion.current.deleteAccount())
  expect(deletion.current.deleteStep).toBe(DeleteSTEP.STEP_3)
})

test('the next account stays signed in when the deleted one has been signed out already', async () => {
  const { deletion } = start(() => ({ success: true }))
  await act(() => deletion.current.deleteAccount())
  // Makes ben current before the sheet closes. The closing names ann's account, so it must not
  // sign ben out.
  act(() => logoutEndedUser('ann'))
  act(() => deletion.current.afterClosing())
  expect(signedInId()).toBe('ben')
})

test('an account that is gone after its sheet was closed is signed out, and named to the next one', async () => {
  const show = jest.fn()
  Alert.setRef({ show, hide() {} })
  // Holds the resolver of the pending request, so that the test decides when the answer comes.
  let answer = (_: object) => {}
  const { deletion } = start(() => new Promise(resolve => (answer = resolve)))
  // The address by which the message names the account.
  updateAccount('ann', { email: 'ann@example.com' })
  await act(async () => {
    const ending = deletion.current.deleteAccount()
    deletion.current.afterClosing()
    // A real turn of the event loop, as setImmediate isn't faked, lets the request reach the
    // service and fill in answer.
    await new Promise(setImmediate)
    answer({ success: true })
    await ending
  })
  expect(signedInId()).toBe('ben')
  expect(deletion.current.deleteStep).toBe(DeleteSTEP.STEP_1)
  expect(show.mock.lastCall[0].message).toBe('ann@example.com: This account has been deleted.')
})
