import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import type { LeaderPortfolio } from '../api/leader'

/**
 * Gives the function that opens the way to copying a leader, and tells whether it did: who has an unpaid
 * invoice has to pay that first.
 */
export function useStartCopy(openPayInvoice?: () => void) {
  // Until they are known, none is unpaid: the service has the last word.
  const { pendingInvoiceList = [] } = useCacheInvoiceList()
  return (leader: LeaderPortfolio) => {
    const mayStart = pendingInvoiceList.length === 0
    if (mayStart) navigate(SCREEN.StartCopy, { id: leader.id, leader })
    else openPayInvoice?.()
    return mayStart
  }
}
