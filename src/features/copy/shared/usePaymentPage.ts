import { useNavigation } from '@react-navigation/native'
import { getRedirectURL } from '@/core/http/redirectUrl'
import { openSignedPage } from '@/core/links/openPage'
import { signedInId } from '@/core/session/currentUser'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { reloadInvoices } from './queries/invoices'

/** Where invoices are paid, and where the wallet is filled that pays them by itself. */
type PaymentPage = 'account/invoice' | 'account/wallet'

/**
 * The pages of the web site on which money changes hands: the app itself takes none. `openPaymentPage`
 * settles when the user is back, and the invoices are then loaded anew. Each opening takes a token that signs in
 * once, so there is one at a time.
 */
export function usePaymentPage() {
  const { isFocused } = useNavigation()
  const { isRunning, run } = useOneAtATime()
  const openPaymentPage = (page: PaymentPage) =>
    run(async () => {
      const userId = signedInId()
      await openSignedPage(userId, id => getRedirectURL(page, id), isFocused)
      reloadInvoices(userId)
    })
  return { openPaymentPage, isOpening: isRunning }
}
