import { onlineManager } from '@tanstack/react-query'
import { DAY, MINUTE } from '@/core/config/time'
import { decimalOf, writeDecimal } from '@/core/display/decimals'
import { lastServiceTime, serviceTime } from '@/core/http/serviceTime'
import { useSignedInId } from '@/core/session/currentUser'
import { useStoredList } from '@/core/storage/bindings'
import { kvGetList, kvSetObj, userStore } from '@/core/storage/store'

/** A payment at PayPal, from the opening of its page until its user has heard that it is in the wallet. */
export type OpenPayment = {
  id: string
  /** In US dollars, as it was typed. */
  amount: string
  begunAt: number
  /** How long it is looked after, by the service's clock: the phone's may be set anew meanwhile. */
  until: number
  /**
   * What is known of it. "asked" stays for as long as the service doesn't answer. It may have booked the payment
   * all the same, so a refusal proves nothing from then on, and is "doubtful".
   */
  state: 'begun' | 'asked' | 'refused' | 'doubtful' | 'booked'
  wasSilent?: boolean
  /** When the first check began that got no answer, nor any later one. Without a connection none begins. */
  unansweredSince?: number
  /** On how many days it was refused, and when the last of them began. */
  refusals?: { days: number; since: number }
  /** The user was asked whether to pay again in spite of it, and has begun to. */
  isQuestionClosed?: boolean
}

const OPEN_PAYMENTS = 'open_paypal_payments'

export const openPaymentsOf = (userId: string) =>
  userId ? kvGetList<OpenPayment>(OPEN_PAYMENTS, userStore(userId)) : []

export const useOpenPayments = () =>
  useStoredList<OpenPayment>(OPEN_PAYMENTS, userStore(useSignedInId()))[0]

const keep = (userId: string, payments: OpenPayment[]) =>
  kvSetObj(OPEN_PAYMENTS, payments, userStore(userId))

/** Longer than anybody takes to finish a payment, or the service to answer for it. */
const LIFE = 30 * DAY

/** Android often ends an app behind the browser: only what is stored before the page opens is found again. */
export const keepPayment = (userId: string, id: string, amount: string) =>
  keep(userId, [
    ...openPaymentsOf(userId),
    { id, amount, begunAt: Date.now(), until: serviceTime() + LIFE, state: 'begun' },
  ])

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

/** What the service has said before holds until it says something else, or nothing. */
export const asked = (payment: OpenPayment): OpenPayment => ({
  ...payment,
  state: payment.state === 'begun' ? 'asked' : payment.state,
  wasSilent: payment.wasSilent || payment.unansweredSince !== undefined,
  unansweredSince: payment.unansweredSince ?? (onlineManager.isOnline() ? Date.now() : undefined),
})

/** Money from a bank account takes days to arrive, and one refusal may only say that the service is closed. */
const DAYS_OF_REFUSALS = 7

export function refused(payment: OpenPayment): OpenPayment | undefined {
  const { days, since } = payment.refusals ?? { days: 0, since: 0 }
  const isNewDay = Date.now() - since >= DAY
  const refusals = isNewDay ? { days: days + 1, since: Date.now() } : { days, since }
  if (refusals.days === DAYS_OF_REFUSALS) return undefined
  const state = payment.wasSilent ? 'doubtful' : 'refused'
  return { ...payment, state, unansweredSince: undefined, refusals }
}

/** Whether nobody can finish it any more. */
export const isOver = ({ until }: OpenPayment) => lastServiceTime() > until

/** Whether it was begun within the last day: after that nobody is likely to finish it. */
const isRecent = ({ begunAt }: OpenPayment) => Date.now() - begunAt < DAY

/** The payments that somebody may still finish and the service hasn't said yet how they stand. */
export const unansweredOf = (userId: string) =>
  openPaymentsOf(userId).filter(payment => payment.state === 'asked' && isRecent(payment))

/**
 * The payments that may have been made, as far as anybody can tell. After a day these are only those that the
 * service has never answered for. It may never do so, and the user is asked about each until they pay again.
 */
export const possiblyPaidOf = (userId: string) =>
  openPaymentsOf(userId).filter(payment =>
    isRecent(payment)
      ? payment.state !== 'refused'
      : !payment.refusals && !payment.isQuestionClosed,
  )

export const closeQuestion = (userId: string, payments: OpenPayment[]) =>
  payments.forEach(({ id }) =>
    changePayment(userId, id, payment => ({ ...payment, isQuestionClosed: true })),
  )

/**
 * Whether the answer may still come soon. For some payments the service fails each time, and nobody is to wait
 * for it all day.
 */
export const isSoonAnswered = ({ unansweredSince = Date.now() }: OpenPayment) =>
  !onlineManager.isOnline() || Math.abs(Date.now() - unansweredSince) < 5 * MINUTE

/** Whether nobody may pay before the service has answered, or failed to. What else is open the user decides. */
export const isAnswerNeeded = (payment: OpenPayment) =>
  isRecent(payment) && (payment.state !== 'asked' || isSoonAnswered(payment))

/** "$50", or "$50 + $40.50" */
export const sumsOf = (payments: readonly OpenPayment[]) =>
  payments
    .map(({ amount }) => decimalOf(amount))
    .map(sum => `$${writeDecimal(sum, sum.isInteger() ? 0 : 2)}`)
    .join(' + ')
