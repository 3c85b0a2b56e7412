import { DAY } from '@/core/config/time'
import { kvGetList, kvSetObj, userStore } from '@/core/storage/store'

/** A payment that was begun at PayPal and isn't in the wallet yet, as far as the app knows. */
export type OpenPayment = { id: string; begunAt: number }

const OPEN_PAYMENTS = 'open_paypal_payments'

export const openPaymentsOf = (userId: string) =>
  kvGetList<OpenPayment>(OPEN_PAYMENTS, userStore(userId))

const keep = (userId: string, payments: OpenPayment[]) =>
  kvSetObj(OPEN_PAYMENTS, payments, userStore(userId))

/** Android often ends an app behind the browser: only what is stored before the page opens is found again. */
export const keepPayment = (userId: string, id: string) =>
  keep(userId, [...openPaymentsOf(userId), { id, begunAt: Date.now() }])

export const forgetPayment = (userId: string, id: string) =>
  keep(
    userId,
    openPaymentsOf(userId).filter(payment => payment.id !== id),
  )

/** Whether it was begun within the last day: after that nobody is likely to finish it. */
export const isRecent = ({ begunAt }: OpenPayment) => Date.now() - begunAt < DAY
