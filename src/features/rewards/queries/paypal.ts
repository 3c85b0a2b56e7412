import { filledOnly, quietDataOrThrow, refusalOf } from '@/core/http/results'
import { signedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { reloadMe } from '@/core/session/useMe'
import { apiPaypalPaymentAuthorize, apiPaypalPaymentCheck } from '../api/wallet'
import { forgetPayment, isRecent, openPaymentsOf, type OpenPayment } from './openPayments'
import { reloadWallet } from './wallet'

/** What a check has shown: the money is in the wallet, it isn't, or nobody can tell, with the reason. */
type PaymentState = 'booked' | { refusal: unknown } | { silence: unknown }

async function ask(userId: string, { id, begunAt }: OpenPayment): Promise<PaymentState> {
  try {
    await quietDataOrThrow(apiPaypalPaymentCheck(id))
    forgetPayment(userId, id)
    return 'booked'
  } catch (failure) {
    if (refusalOf(failure)?.status === undefined) return { silence: failure }
    if (!isRecent({ id, begunAt })) forgetPayment(userId, id)
    return { refusal: failure }
  } finally {
    reloadWallet(userId)
    if (userId === signedInId()) void reloadMe()
  }
}

const underWay = new Map<string, Promise<PaymentState>>()

/** Has a payment booked if it was made. Whoever asks while that is under way waits for the same answer. */
export async function checkPayment(userId: string, payment: OpenPayment): Promise<PaymentState> {
  // The request would go out as somebody else.
  if (userId !== signedInId()) return { silence: new Error('Another account is current') }
  const known = underWay.get(payment.id)
  if (known) return known
  const check = ask(userId, payment).finally(() => underWay.delete(payment.id))
  underWay.set(payment.id, check)
  return check
}

/**
 * What the user has begun and perhaps paid during the last day: before another payment, they all have to be
 * known as not made, or somebody pays twice.
 */
export async function earlierPayments(userId: string): Promise<PaymentState | undefined> {
  const payments = openPaymentsOf(userId).filter(isRecent)
  const states = await Promise.all(payments.map(payment => checkPayment(userId, payment)))
  return (
    states.find(state => state === 'booked') ??
    states.find(state => typeof state === 'object' && 'silence' in state)
  )
}

const AUTHORIZING = 'authorize a PayPal payment'
export const useIsAuthorizing = () => useIsUnderWay(AUTHORIZING)

/** Begins a payment; nothing is paid before the user approves it at PayPal. */
export const authorizePayment = (amount: string, tell: (failure: unknown) => void) =>
  sendOnce({
    what: AUTHORIZING,
    call: () => filledOnly(apiPaypalPaymentAuthorize(amount)),
    tell,
  })
