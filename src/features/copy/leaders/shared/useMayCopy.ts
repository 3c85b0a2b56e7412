import { rememberPlace } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { askForUnpaid, usePendingInvoices } from '@/features/copy/shared/queries/invoices'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'

/**
 * Gives the function that lets a copy start or go on. Who has an unpaid invoice has to pay that first, which
 * `openPayInvoice` says. It may have been paid elsewhere: the service is asked before anybody is told so.
 */
export function useMayCopy(openPayInvoice: () => void) {
  const userId = useSignedInId()
  // Until they are known, none is unpaid: the service has the last word.
  const { data: unpaid = [] } = usePendingInvoices()
  const { isRunning: isAsking, run } = useOneAtATime()

  const ifMayCopy = (copy: () => void) => {
    if (unpaid.length === 0) return copy()
    void run(async () => {
      const isSamePlace = rememberPlace()
      const { length } = await askForUnpaid(userId).catch(() => unpaid)
      if (!isSamePlace()) return
      if (length === 0) copy()
      else openPayInvoice()
    })
  }
  return { isAsking, ifMayCopy }
}
