import { onlineManager } from '@tanstack/react-query'
import { DAY } from '@/core/config/time'
import { decimalOf, writeDecimal } from '@/core/display/decimals'
import { useSignedInId } from '@/core/session/currentUser'
import { useStoredList } from '@/core/storage/bindings'
import { kvGetList, kvSetObj, userStore } from '@/core/storage/store'

/** A payment at PayPal, from the opening of its page until its user has heard that it is in the wallet. */
export type OpenPayment = {
  id: string
  /** In US dollars, as it was typed. */
  amount: string
  begunAt: number
  /**
   * What is known of it. "asked" stays for as long as the service doesn't answer. It may have booked the payment
   * all the same, so a refusal proves nothing from then on, and is "doubtful".
   */
  state: 'begun' | 'asked' | 'refused' | 'doubtful' | 'booked'
  wasSilent?: boolean
  /** Whether the phone had a connection when it asked last: without one the service has heard nothing. */
  wasOnline?: boolean
  /** On how many days it was refused, and when the last of them began. */
  refusals?: { days: number; since: number }
}

const OPEN_PAYMENTS = 'open_paypal_payments'

export const openPaymentsOf = (userId: string) =>
  userId ? kvGetList<OpenPayment>(OPEN_PAYMENTS, userStore(userId)) : []

export const useOpenPayments = () =>
  useStoredList<OpenPayment>(OPEN_PAYMENTS, userStore(useSignedInId()))[0]

const keep = (userId: string, payments: OpenPayment[]) =>
  kvSetObj(OPEN_PAYMENTS, payments, userStore(userId))

/** Android often ends an app behind the browser: only what is stored before the page opens is found again. */
export const keepPayment = (userId: string, id: string, amount: string) =>
  keep(userId, [...openPaymentsOf(userId), { id, amount, begunAt: Date.now(), state: 'begun' }])

/** Changes what is known of a payment, or forgets it. */
export const changePayment = (
  userId: string,
  id: string,
  change: (payment: OpenPayment) => OpenPayment | undefined,
) =>
  keep(
    userId,
    openPaymentsOf(userId).flatMap(payment =>
      payment.id === id ? (change(payment) ?? []) : payment,
    ),
  )

export const forgetPayment = (userId: string, id: string) =>
  changePayment(userId, id, () => undefined)

export const asked = (payment: OpenPayment): OpenPayment => ({
  ...payment,
  state: 'asked',
  wasSilent: payment.wasSilent || (payment.state === 'asked' && payment.wasOnline),
  wasOnline: onlineManager.isOnline(),
})

/** Money from a bank account takes days to arrive, and one refusal may only say that the service is closed. */
const DAYS_OF_REFUSALS = 7

export function refused(payment: OpenPayment): OpenPayment | undefined {
  const { days, since } = payment.refusals ?? { days: 0, since: 0 }
  const isNewDay = Date.now() - since >= DAY
  const refusals = isNewDay ? { days: days + 1, since: Date.now() } : { days, since }
  if (refusals.days === DAYS_OF_REFUSALS) return undefined
  return { ...payment, state: payment.wasSilent ? 'doubtful' : 'refused', refusals }
}

/** Whether it was begun within the last day: after that nobody is likely to finish it. */
export const isRecent = ({ begunAt }: OpenPayment) => Date.now() - begunAt < DAY

/** Whether the service hasn't said yet how a payment stands that somebody may still finish. */
export const hasUnanswered = (userId: string) =>
  openPaymentsOf(userId).some(payment => payment.state === 'asked' && isRecent(payment))

/** "$50", or "$50 + $40.50" */
export const sumsOf = (payments: readonly OpenPayment[]) =>
  payments
    .map(({ amount }) => decimalOf(amount))
    .map(sum => `$${writeDecimal(sum, sum.isInteger() ? 0 : 2)}`)
    .join(' + ')
