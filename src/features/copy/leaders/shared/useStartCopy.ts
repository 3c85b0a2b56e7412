import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useCacheInvoiceList } from '@/features/copy/shared/queries/invoices'
import type { LeaderPortfolio } from '../api/leader'

/**
 * Gives the function that tells whether a copy may start or go on. Who has an unpaid invoice has to pay that
 * first, which `openPayInvoice` says.
 */
export function useMayCopy(openPayInvoice?: () => void) {
  // Until they are known, none is unpaid: the service has the last word.
  const { pendingInvoiceList = [] } = useCacheInvoiceList()
  return () => {
    const mayCopy = pendingInvoiceList.length === 0
    if (!mayCopy) openPayInvoice?.()
    return mayCopy
  }
}

/** Gives the function that opens the way to copying a leader, and tells whether it did. */
export function useStartCopy(openPayInvoice?: () => void) {
  const mayCopy = useMayCopy(openPayInvoice)
  return (leader: LeaderPortfolio) => {
    const isStarting = mayCopy()
    if (isStarting) navigate(SCREEN.StartCopy, { id: leader.id, leader })
    return isStarting
  }
}
