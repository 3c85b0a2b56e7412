import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { InvoiceDrawing } from './InvoiceDrawing'

/** Says that there are no invoices of one kind. */
export const InvoiceListEmpty = ({ text }: { text: string }) => (
  <EmptyView icon={<InvoiceDrawing size={80} />} text={text} />
)
