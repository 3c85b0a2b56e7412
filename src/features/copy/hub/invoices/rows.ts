import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'

/** An invoice without the time by which it is put in order counts as the oldest. */
const timeOf = (date = '') => Date.parse(date) || 0

/** What has to be paid, the most urgent first. */
export const unpaidRows = (invoices: PaymentInvoice[]) =>
  invoices
    .filter(({ status }) => status === InvoiceStatus.pending)
    .sort((a, b) => timeOf(a.due_at) - timeOf(b.due_at))

/** All other invoices, the latest payment first. */
export const historyRows = (invoices: PaymentInvoice[]) =>
  invoices
    .filter(({ status }) => status !== InvoiceStatus.pending)
    .sort((a, b) => timeOf(b.paid_at) - timeOf(a.paid_at))
