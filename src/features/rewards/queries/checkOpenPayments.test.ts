import { onlineManager } from '@tanstack/react-query'
import { AppState } from 'react-native'
import { DAY, MINUTE, SECOND } from '@/core/config/time'
import { currentToast } from '@/core/feedback/showToast'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { cellStore } from '@/core/state/cells'
import { fakeService, httpStatus, refusal, type Answer } from '@/testing/fakeService'
import { ann, ben } from '@/testing/people'
import { apiPaypalPaymentAuthorize } from '../api/wallet'
import { checkOpenPayments } from './checkOpenPayments'
import {
  forgetPayment,
  isSoonAnswered,
  keepPayment,
  openPaymentsOf,
  possiblyPaidOf,
  unansweredOf,
} from './openPayments'

const CHECK = 'POST /payment/check/paypal'
const unpaid: Answer = () => refusal(5000, 'Not approved')
const booked: Answer = () => ({ success: true })
const failing: Answer = () => httpStatus(500)
const ended: Answer = () => refusal(5001, 'Session ended')

const stateOf = (id: string) => openPaymentsOf(ann.id).find(payment => payment.id === id)?.state
const lastNews = () => cellStore.get(currentToast)?.options.text

beforeEach(async () => {
  jest.useFakeTimers()
  AppState.currentState = 'active'
  setCurrentUser(ann)
  cellStore.set(currentToast, undefined)
  // The service has just given the page of the payment.
  fakeService()
  await apiPaypalPaymentAuthorize('50')
  keepPayment(ann.id, 'p1', '50')
})
afterEach(() => {
  openPaymentsOf(ann.id).forEach(({ id }) => forgetPayment(ann.id, id))
  jest.clearAllTimers()
  queryClient.clear()
})

test.each<[string, Answer[], string | undefined]>([
  ['is refused', [unpaid], 'refused'],
  ['is refused by an answer that is no failure', [() => ({ success: false })], 'refused'],
  ['is booked, which an empty answer says too', [() => null], undefined],
  ['meets a failing server', [failing], 'asked'],
  ['meets an ended session', [ended], 'asked'],
  ['is booked after silence', [failing, booked], undefined],
  ['may have been booked in silence before it is refused', [failing, unpaid], 'doubtful'],
  ['stays in doubt however often it is refused', [failing, unpaid, unpaid], 'doubtful'],
])('a payment %s', async (_what, answers, state) => {
  for (const answer of answers) {
    fakeService({ [CHECK]: answer })
    await checkOpenPayments()
  }
  expect(stateOf('p1')).toBe(state)
  expect(lastNews()).toBe(state ? undefined : '$50 is in the wallet.')
})

test.each([
  ['was never answered for', [failing, failing], true],
  ['was refused after silence', [failing, unpaid], false],
  ['was refused before silence', [unpaid, failing], false],
])('a day later a payment that %s', async (_which, answers, isPossiblyPaid) => {
  for (const answer of answers) {
    fakeService({ [CHECK]: answer })
    await checkOpenPayments()
  }
  expect(possiblyPaidOf(ann.id)).toHaveLength(1)
  jest.setSystemTime(Date.now() + DAY)
  expect(possiblyPaidOf(ann.id)).toHaveLength(isPossiblyPaid ? 1 : 0)
})

test('what the wallet has paid meanwhile is asked for again once money has arrived', async () => {
  const invoices = ['pendingInvoiceList', ann.id]
  queryClient.setQueryData(invoices, [{ id: 'i1' }])
  const isOutdated = () => queryClient.getQueryState(invoices)?.isInvalidated
  fakeService({ [CHECK]: unpaid })
  await checkOpenPayments()
  expect(isOutdated()).toBe(false)
  fakeService({ [CHECK]: booked })
  await checkOpenPayments()
  expect(isOutdated()).toBe(true)
})

test('what was asked without a connection is no silence of the service', async () => {
  fakeService({ [CHECK]: failing })
  onlineManager.setOnline(false)
  await checkOpenPayments()
  expect(stateOf('p1')).toBe('asked')
  onlineManager.setOnline(true)
  fakeService({ [CHECK]: unpaid })
  await checkOpenPayments()
  expect(stateOf('p1')).toBe('refused')
})

test('an answer is awaited for minutes, however often the service is asked, and anew after each', async () => {
  const isAwaited = async (answer: Answer) => {
    fakeService({ [CHECK]: answer })
    await checkOpenPayments()
    return unansweredOf(ann.id).some(isSoonAnswered)
  }
  expect(await isAwaited(failing)).toBe(true)
  jest.setSystemTime(Date.now() + 4 * MINUTE)
  expect(await isAwaited(failing)).toBe(true)
  jest.setSystemTime(Date.now() + 2 * MINUTE)
  expect(await isAwaited(failing)).toBe(false)
  expect(unansweredOf(ann.id)).toHaveLength(1)
  expect(await isAwaited(unpaid)).toBe(false)
  expect(await isAwaited(failing)).toBe(true)
})

test('what the service has said of a payment holds while it is asked again', async () => {
  fakeService({ [CHECK]: unpaid })
  await checkOpenPayments()
  let answer = (_answer: unknown) => {}
  fakeService({ [CHECK]: () => new Promise(resolve => (answer = resolve)) })
  const check = checkOpenPayments()
  expect(stateOf('p1')).toBe('refused')
  answer(httpStatus(500))
  await check
  expect(stateOf('p1')).toBe('asked')
})

test('whoever asks while a check is under way gets the answer to a later one', async () => {
  let answerFirst = (_answer: unknown) => {}
  const first = new Promise(resolve => (answerFirst = resolve))
  const { sent } = fakeService({
    [CHECK]: () => (sent(CHECK).length === 1 ? first : { success: true }),
  })
  void checkOpenPayments()
  const press = checkOpenPayments()
  answerFirst(refusal(5000, 'Not approved'))
  await press
  expect(lastNews()).toBe('$50 is in the wallet.')
  expect(sent(CHECK)).toHaveLength(2)
})

test('after silence the app asks again by itself, and tells of all that arrived at once', async () => {
  keepPayment(ann.id, 'p2', '40.5')
  fakeService({ [CHECK]: failing })
  await checkOpenPayments()
  fakeService({ [CHECK]: booked })
  await jest.advanceTimersByTimeAsync(3 * SECOND)
  expect(lastNews()).toBe('$50 + $40.50 is in the wallet.')
  expect(openPaymentsOf(ann.id)).toEqual([])
})

test('after silence the app asks again only for what was not answered', async () => {
  keepPayment(ann.id, 'p2', '40.5')
  const { sent } = fakeService({
    [CHECK]: request => (sent(CHECK).length === 1 ? unpaid : failing)(request),
  })
  await checkOpenPayments()
  await jest.advanceTimersByTimeAsync(5 * SECOND)
  expect(sent(CHECK).map(({ body }) => body)).toEqual(
    ['p1', 'p2', 'p2', 'p2'].map(payment_id => ({ payment_id })),
  )
})

test('who has paid hears of it once they are there, and nobody else', async () => {
  let answer = (_answer: unknown) => {}
  const { sent } = fakeService({ [CHECK]: () => new Promise(resolve => (answer = resolve)) })
  const check = checkOpenPayments()
  setCurrentUser(ben)
  answer({ success: true })
  await check
  setCurrentUser(ann)
  AppState.currentState = 'background'
  await checkOpenPayments()
  expect(lastNews()).toBeUndefined()
  AppState.currentState = 'active'
  await checkOpenPayments()
  expect(lastNews()).toBe('$50 is in the wallet.')
  expect(sent(CHECK)).toHaveLength(1)
})

test.each([
  ['is right', 0],
  ['was put back by a year', -365 * DAY],
  ['was put forward by a year', 365 * DAY],
])(
  'a payment is looked after for 30 days, also on a phone whose clock %s',
  async (_how, change) => {
    const isKeptAfter = async (days: number) => {
      jest.setSystemTime(begun + days * DAY + change)
      fakeService({ [CHECK]: failing }, -change)
      await checkOpenPayments()
      return stateOf('p1') !== undefined
    }
    const begun = Date.now()
    expect(await isKeptAfter(29)).toBe(true)
    expect(await isKeptAfter(31)).toBe(false)
  },
)

test('a payment is given up after refusals on several days, not after a late one', async () => {
  fakeService({ [CHECK]: unpaid })
  await checkOpenPayments()
  jest.setSystemTime(Date.now() + 20 * DAY)
  for (let day = 2; day < 7; day++) {
    await checkOpenPayments()
    await checkOpenPayments()
    jest.setSystemTime(Date.now() + DAY)
  }
  expect(stateOf('p1')).toBe('refused')
  await checkOpenPayments()
  expect(stateOf('p1')).toBeUndefined()
  expect(lastNews()).toBeUndefined()
})
