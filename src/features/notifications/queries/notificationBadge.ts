import { queryOptions, useQuery } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { useSignedInId } from '@/core/session/currentUser'
import { keptOfUser } from '@/core/session/userQuery'
import { apiGetUnreadNotificationCount } from '../api/notifications'

const MOST = 99

// Asked for again and again without a press: a refusal isn't told, or its alert would never end.
export const unreadOf = (userId: string) =>
  queryOptions({
    queryKey: ['notificationBadgeCount', userId],
    ...keptOfUser(
      userId,
      async () => (await quietDataOrThrow(apiGetUnreadNotificationCount())) ?? 0,
    ),
    staleTime: MINUTE,
    refetchInterval: MINUTE,
  })

/** The unread notifications, as every bell shows them. A bell keeps the count fresh while it is in view. */
export function useCacheGetNotiBadgeCount(isInView = false) {
  const userId = useSignedInId()
  const { data = 0, refetch } = useQuery({
    ...unreadOf(userId),
    enabled: isInView && userId !== '',
  })
  return { notificationCount: Math.min(data, MOST), refetch }
}
