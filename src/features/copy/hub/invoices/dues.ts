import { Decimal } from 'decimal.js'
import { decimalOf } from '@/core/display/decimals'
import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'

/** What has become of an invoice; the texts have these names too. */
export function paymentStateOf({ status, paid }: Pick<PaymentInvoice, 'status' | 'paid'>) {
  if (status === InvoiceStatus.paid) return 'paid'
  return paid > 0 ? 'partiallyPaid' : 'notPaid'
}

/** What is still to be paid, in US dollars. */
export const dueOf = ({ amount, paid }: Pick<PaymentInvoice, 'amount' | 'paid'>) =>
  decimalOf(amount).minus(decimalOf(paid)).toNumber()

export const totalDue = (invoices: PaymentInvoice[]) =>
  invoices.reduce((sum, invoice) => sum.plus(dueOf(invoice)), new Decimal(0)).toNumber()

/** The dues of everybody who is billed: the user's own first, then the others as they come in the list. */
export function duesPerUser(invoices: PaymentInvoice[], isMe: (userId: string) => boolean) {
  const userIds = [...new Set(invoices.map(({ user_id }) => user_id))]
  return [...userIds.filter(isMe), ...userIds.filter(id => !isMe(id))].map(userId => {
    const own = invoices.filter(({ user_id }) => user_id === userId)
    return {
      user_id: userId,
      user_nickname: own.at(-1)!.user_nickname,
      isMine: isMe(userId),
      amountDue: totalDue(own),
    }
  })
}
