import { useEffect } from 'react'
import { appState } from '@/core/device/appState'
import { createEmitter } from '@/core/device/emitter'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { isTokenRefused, quietDataOrThrow, refusalOf } from '@/core/http/results'
import { pauseAfter } from '@/core/query/failedLoads'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { reloadMe } from '@/core/session/useMe'
import { reloadInvoices } from '@/features/copy/shared/queries/invoices'
import { getMessage } from '@/i18n/getMessage'
import { apiPaypalPaymentCheck } from '../api/wallet'
import {
  asked,
  changePayment,
  forgetPayment,
  isOver,
  openPaymentsOf,
  refused,
  sumsOf,
  unansweredOf,
  type OpenPayment,
} from './openPayments'
import { reloadWallet, resetWallet } from './wallet'

/** What the user has just heard of: it is in the wallet. */
export const bookings = createEmitter<OpenPayment[]>()

/** Has a payment booked if it was made, and gives what the service says to that, or nothing after silence. */
async function answerTo({ id }: OpenPayment) {
  try {
    const answer = await quietDataOrThrow(apiPaypalPaymentCheck(id))
    return answer?.success === false ? 'refused' : 'booked'
  } catch (failure) {
    const refusal = refusalOf(failure)
    // An ended session says nothing of the payment.
    return refusal?.status === undefined || isTokenRefused(refusal) ? undefined : 'refused'
  }
}

async function check(userId: string, payment: OpenPayment) {
  changePayment(userId, payment.id, asked)
  const answer = await answerTo(payment)
  changePayment(userId, payment.id, known => {
    if (answer === 'booked') return { ...known, state: 'booked' }
    if (isOver(known)) return undefined
    return answer === 'refused' ? refused(known) : { ...known, state: 'asked' }
  })
  return answer
}

async function checkAll(userId: string, payments: OpenPayment[]) {
  const answers = await Promise.all(payments.map(payment => check(userId, payment)))
  if (!answers.some(Boolean)) return
  const booked = payments.filter((_payment, at) => answers[at] === 'booked')
  void (booked.length > 0 ? resetWallet(userId, booked) : reloadWallet(userId))
  // The wallet pays them by itself, and nobody is to be held up by what they don't owe any more.
  if (booked.length > 0) reloadInvoices(userId)
  if (userId === signedInId()) void reloadMe()
}

/** Tells whoever has paid, once. Who isn't there to hear it does so after the check at their return. */
function tellOfBooked(userId: string) {
  const booked = openPaymentsOf(userId).filter(({ state }) => state === 'booked')
  const isThere = userId === signedInId() && appState.current() === 'active'
  if (booked.length === 0 || !isThere) return
  booked.forEach(({ id }) => forgetPayment(userId, id))
  tellOfSuccess(getMessage('Recharge.RechargePaypal.booked', { sums: sumsOf(booked) }))
  bookings.emit(booked)
}

const unbookedOf = (userId: string) =>
  openPaymentsOf(userId).filter(({ state }) => state !== 'booked')

let running: Promise<void> | undefined
/** What the next check is for, if there is to be one. */
let nextPaymentsOf: typeof unbookedOf | undefined
let silences = 0
let nextTry: ReturnType<typeof setTimeout> | undefined

async function checkWhileAsked() {
  try {
    while (nextPaymentsOf) {
      const userId = signedInId()
      const payments = nextPaymentsOf(userId)
      nextPaymentsOf = undefined
      await checkAll(userId, payments)
      tellOfBooked(userId)
    }
  } finally {
    running = undefined
    const isSilent = unansweredOf(signedInId()).length > 0
    silences = isSilent ? silences + 1 : 0
    if (isSilent) nextTry = setTimeout(checkOpenPayments, pauseAfter(silences), unansweredOf)
  }
}

/**
 * Has the service look after all that the current user has begun to pay. What is under way already may have been
 * sent before the payment, so everybody waits for a check that was sent after their call. After silence it goes
 * on by itself, with what wasn't answered: each answer loads the wallet anew.
 */
export function checkOpenPayments(paymentsOf = unbookedOf) {
  clearTimeout(nextTry)
  nextPaymentsOf = paymentsOf
  running ??= checkWhileAsked()
  return running
}

/** Looks after payments at each start and return, of the app and of an account. */
export function useOpenPaymentChecks() {
  const userId = useSignedInId()
  useEffect(() => {
    void checkOpenPayments()
    return appState.listen(state => {
      if (state === 'active') void checkOpenPayments()
    })
  }, [userId])
}
