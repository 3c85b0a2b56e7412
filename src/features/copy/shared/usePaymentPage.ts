import { getRedirectURL } from '@/core/http/redirectUrl'
import { useSignedPage } from '@/ui/shared/useSignedPage'
import { reloadInvoices } from './queries/invoices'

/** Where invoices are paid, and where the wallet is filled that pays them by itself. */
type PaymentPage = 'account/invoice' | 'account/wallet'

/**
 * The pages of the web site on which money changes hands: the app itself takes none. When the user is back, the
 * invoices are loaded anew.
 */
export function usePaymentPage() {
  const { openPage, isOpening } = useSignedPage(reloadInvoices)
  const openPaymentPage = (page: PaymentPage) => openPage(id => getRedirectURL(page, id))
  return { openPaymentPage, isOpening }
}
