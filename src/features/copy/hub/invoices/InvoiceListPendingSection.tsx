/*
 * Titles the unpaid invoices with their count and draws a card for each. The order comes from
 * unpaidRows alone, so a change in urgency belongs there. InvoiceList leaves this section out when
 * the list is empty.
 */
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { getMessage } from '@/i18n/getMessage'
import { InvoiceItem } from './InvoiceItem'
import { unpaidRows } from './rows'
import { SectionTitle } from './SectionTitle'

type Props = {
  pendingInvoiceList: PaymentInvoice[]
}

/** The invoices to be paid, the most urgent first. */
export function InvoiceListPendingSection({ pendingInvoiceList: invoices }: Props) {
  return (
    <>
      <SectionTitle
        text={getMessage('Invoice.InvoiceList.unpaid.title', { count: invoices.length })}
        description={getMessage('Invoice.InvoiceList.unpaid.desc')}
      />
      {unpaidRows(invoices).map(invoice => (
        <InvoiceItem key={invoice.id} {...invoice} />
      ))}
    </>
  )
}
