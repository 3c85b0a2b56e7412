/*
 * Gathers the sources of importantAlerts, recomputes the list as they or the minute change, and
 * reports its length as a property of the user. The notes written by ignoreAlert are read back
 * here under the same name and the same user's store.
 */
import { useEffect } from 'react'
import { together } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { useMe } from '@/core/session/useMe'
import { noteIn, useNotesIn } from '@/core/storage/notes'
import { userStore } from '@/core/storage/store'
import { useCopyBots } from '@/features/copy/bots/queries/copyBots'
import { usePendingInvoices } from '@/features/copy/shared/queries/invoices'
import { useMinute } from '@/ui/shared/useOverTime'
import { importantAlerts } from './importantAlerts'

/**
 * Notes are stored under this name; with another one the alerts already put aside would show
 * again.
 */
const IGNORED = 'user.notification'

/** Puts an alert aside for good, for this user on this device. */
export const ignoreAlert = (userId: string, id: string) => noteIn(IGNORED, [id], userStore(userId))

/** What of the signed-in user's account needs an action now. */
export function useImportantAlerts() {
  const now = useMinute()
  const userId = useSignedInId()
  const me = useMe()
  const copyBots = useCopyBots()
  const pendingInvoices = usePendingInvoices()
  const ignored = useNotesIn(IGNORED, userStore(userId))
  const alertList = userId
    ? importantAlerts({
        me: me.data,
        copyBots: copyBots.data,
        pendingInvoices: pendingInvoices.data,
        ignored,
        now,
      })
    : []

  const all = together({ me, copyBots, pendingInvoices })
  // Undefined until the combined data is there, so a partial count isn't reported, while a real 0
  // is.
  const count = all.data && alertList.length
  useEffect(() => {
    if (count !== undefined) setPropertyOfUser(userId, 'important_count', count)
  }, [userId, count])

  // The list may already hold alerts while this is still true.
  return { alertList, isLoading: userId !== '' && !all.data && !all.failure }
}
