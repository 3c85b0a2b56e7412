import { signedInId } from '@/core/session/currentUser'
import { openPaymentsOf } from './openPayments'
import { checkPayment } from './paypal'

/** Has the service look after the current user's payments, whenever they may have been made meanwhile. */
export async function checkOpenPayments() {
  const userId = signedInId()
  const payments = userId ? openPaymentsOf(userId) : []
  await Promise.all(payments.map(payment => checkPayment(userId, payment)))
}
