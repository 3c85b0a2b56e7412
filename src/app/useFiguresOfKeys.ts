import { useEffect, useRef } from 'react'
import { isUnread } from '@/core/profiles/isUnread'
import type { UserProfile } from '@/core/profiles/profile'
import { queryClient } from '@/core/query/queryClient'
import { useCached } from '@/core/query/useCached'
import { useSignedInId } from '@/core/session/currentUser'
import { myProfileOf } from '@/core/session/useMyProfile'
import { everyEarningOf } from '@/features/copy/shared/queries/earnings'
import { everyGraphOf } from '@/features/portfolio/queries/userGraph'

const readKeysOf = (profile?: UserProfile) =>
  profile &&
  (profile.key_summary ?? [])
    .filter(key => !isUnread(key))
    .map(({ key_id }) => key_id)
    .sort()
    .join()

/**
 * Graphs and earnings are kept for long, and are those of all exchange keys together: once a key has been read
 * for the first time, or is gone, they are others than those beside the new balance.
 */
export function useFiguresOfKeys() {
  const userId = useSignedInId()
  const keys = useCached(myProfileOf(userId).queryKey, readKeysOf)
  const last = useRef({ userId, keys })

  useEffect(() => {
    const before = last.current
    last.current = { userId, keys }
    const isKnown = before.userId === userId && before.keys !== undefined && keys !== undefined
    if (!isKnown || before.keys === keys) return
    for (const queryKey of [everyGraphOf(userId), ...everyEarningOf(userId)]) {
      void queryClient.invalidateQueries({ queryKey })
    }
  }, [userId, keys])
}
