import type { NotificationRecord } from '../api/notifications'

type NotificationRow =
  | { id?: string; notification: NotificationRecord }
  /** Stands above a part of the list; the first one also marks all as read. */
  | { id: 'new' | 'earlier'; isFirst: boolean }

const rowOf = (notification: NotificationRecord) => ({ id: notification._id, notification })

/**
 * Those of today, then the earlier ones, each part under its head. Both parts keep the service's order. Today
 * begins at `today`, in milliseconds.
 */
export function notificationRows(all: NotificationRecord[], today: number): NotificationRow[] {
  const firstEarlier = all.findIndex(({ created_at }) => created_at < today / 1000)
  const newest = firstEarlier < 0 ? all : all.slice(0, firstEarlier)
  const earlier = all.slice(newest.length)
  return [
    ...(newest.length > 0 ? [{ id: 'new', isFirst: true } as const, ...newest.map(rowOf)] : []),
    ...(earlier.length > 0
      ? [{ id: 'earlier', isFirst: newest.length === 0 } as const, ...earlier.map(rowOf)]
      : []),
  ]
}
