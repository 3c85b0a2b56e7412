import { useSignedInId } from '@/core/session/currentUser'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { usePendingInvoices } from '@/features/copy/shared/queries/invoices'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { EventSTEP } from './leaderboardEvents'
import { useEventStep, type LeaderboardEvents } from './useLeaderboardEvents'

const dueAt = ({ due_at }: PaymentInvoice) => new Date(due_at).getTime()

/** Reminds of the invoice that is due first. */
export function usePendingInvoiceModal(events: LeaderboardEvents, sheet: Sheet<PaymentInvoice>) {
  const isLogin = useSignedInId() !== ''
  const { data, failure } = usePendingInvoices()
  const [pendingInvoice] = [...(data ?? [])].sort((a, b) => dueAt(a) - dueAt(b))
  const isKnown = !isLogin || data !== undefined || failure !== undefined
  const remind = pendingInvoice && (() => sheet.open(pendingInvoice))
  return useEventStep(events, EventSTEP.STEP_1, isKnown ? (remind ?? null) : undefined)
}
