import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PaidInvoiceDrawing } from './PaidInvoiceDrawing'

/** Says that there are no invoices of one kind. */
export const InvoiceListEmpty = ({ text }: { text: string }) => (
  <EmptyView icon={<PaidInvoiceDrawing size={80} />} text={text} />
)
