import { signedInId } from '@/core/session/currentUser'
import { openPaymentsOf } from './openPayments'

/**
 * Has the service look after the current user's payments, whenever they may have been made meanwhile. Without
 * one, next to nothing runs.
 */
export async function checkOpenPayments() {
  const userId = signedInId()
  const payments = userId ? openPaymentsOf(userId) : []
  if (payments.length === 0) return
  const { checkPayment } = await import('./paypal')
  await Promise.all(payments.map(payment => checkPayment(userId, payment)))
}
