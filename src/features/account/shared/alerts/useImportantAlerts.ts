import { useEffect } from 'react'
import { useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { useMe } from '@/core/session/useMe'
import { useStoredJson } from '@/core/storage/bindings'
import { kvGetObj, kvSetObj, userStore } from '@/core/storage/store'
import { useCopyBots } from '@/features/copy/bots/queries/copyBots'
import { usePendingInvoices } from '@/features/copy/shared/queries/invoices'
import { importantAlerts } from './importantAlerts'

const IGNORED = 'user.notification'

const listOf = (stored: unknown): string[] => (Array.isArray(stored) ? stored : [])

/** Puts an alert aside for good, for this user on this device. */
export function ignoreAlert(userId: string, id: string) {
  const store = userStore(userId)
  // Read again, since another screen may have put one aside meanwhile.
  kvSetObj(IGNORED, [...listOf(kvGetObj(IGNORED, store)), id], store)
}

/** What of the signed-in user's account needs an action at a time, in milliseconds. */
export function useImportantAlerts(now: number) {
  const userId = useSignedInId()
  const { me } = useMe()
  const { copyBots } = useCopyBots()
  const { data: pendingInvoices } = usePendingInvoices()
  const [ignored] = useStoredJson(IGNORED, userStore(userId))
  const alertList = userId
    ? importantAlerts({ me, copyBots, pendingInvoices, ignored: listOf(ignored), now })
    : []

  const count = me && copyBots && pendingInvoices && alertList.length
  useEffect(() => {
    if (count !== undefined) setPropertyOfUser(userId, 'important_count', count)
  }, [userId, count])

  return { alertList }
}
