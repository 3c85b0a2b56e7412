import { getMessage } from '@/i18n/getMessage'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { InvoiceItem } from './InvoiceItem'
import { InvoiceListEmpty } from './InvoiceListEmpty'
import { unpaidRows } from './rows'
import { SectionTitle } from './SectionTitle'

/** The invoices to be paid, the most urgent first. */
export function InvoiceListPendingSection({
  pendingInvoiceList: invoices,
}: {
  pendingInvoiceList: PaymentInvoice[]
}) {
  const { length: count } = invoices
  return (
    <>
      <SectionTitle
        text={getMessage('Invoice.InvoiceList.unpaid.title', { count })}
        description={getMessage('Invoice.InvoiceList.unpaid.desc')}
      />
      {unpaidRows(invoices).map(invoice => (
        <InvoiceItem key={invoice.id} {...invoice} />
      ))}
      {count === 0 && <InvoiceListEmpty text={getMessage('Invoice.InvoiceList.unpaid.empty')} />}
    </>
  )
}
