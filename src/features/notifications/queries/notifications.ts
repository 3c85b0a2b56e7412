import { infiniteQueryOptions } from '@tanstack/react-query'
import { ApiFailure, dataOr, tellOfFailure } from '@/core/http/results'
import { inPages, patch } from '@/core/query/patch'
import { askOnce, reload } from '@/core/query/reload'
import { usePagedLoad } from '@/core/query/useLoad'
import { rememberUser, useSignedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { ofUser } from '@/core/session/userQuery'
import { getMessage } from '@/i18n/getMessage'
import {
  apiGetNotifications,
  apiPostReadAllNotification,
  apiPostReadNotification,
  isPortfolio,
  NOTIFICATIONS_PER_PAGE,
  type NotificationRecord,
} from '../api/notifications'
import { unreadOf } from './notificationBadge'

const listOf = (userId: string) => ['notifications', userId]

/** A new one meanwhile moves the others down, and the next page begins with what was the last row. */
function withoutRepeats(notifications: NotificationRecord[]) {
  const seen = new Set<string>()
  return notifications.filter(({ _id }) => {
    if (!_id) return true
    const isNew = !seen.has(_id)
    seen.add(_id)
    return isNew
  })
}

const notificationsOf = <Row>(userId: string, rowsOf: (all: NotificationRecord[]) => Row[]) =>
  infiniteQueryOptions({
    queryKey: listOf(userId),
    enabled: userId !== '',
    queryFn({ pageParam }) {
      // What is new in the list counts at the bells too.
      if (pageParam === 0) void reload(unreadOf(userId))
      const load = () => dataOr(apiGetNotifications(NOTIFICATIONS_PER_PAGE, pageParam), [])
      return ofUser(userId, load).queryFn()
    },
    initialPageParam: 0,
    // The service may leave some out of a page, so only an empty one is the end.
    getNextPageParam: (page: NotificationRecord[], pages: NotificationRecord[][]) =>
      page.length > 0 ? pages.flat().length : undefined,
    select: ({ pages }) => rowsOf(withoutRepeats(pages.flat())),
    // Each visit begins with the newest alone, however far down the last one went.
    gcTime: 0,
    // What the phone has just announced is what brings the user back.
    refetchOnWindowFocus: true,
  })

/** The user's notifications, made into rows by a function that stays the same one. */
export const useNotifications = <Row>(rowsOf: (all: NotificationRecord[]) => Row[]) =>
  usePagedLoad(notificationsOf(useSignedInId(), rowsOf))

/** Shows notifications as read, and every bell what is left. */
function applyRead(userId: string, isMeant: (notification: NotificationRecord) => boolean) {
  patch(
    listOf(userId),
    inPages<NotificationRecord[]>(page =>
      page.map(notification =>
        !notification.is_read && isMeant(notification)
          ? { ...notification, is_read: true }
          : notification,
      ),
    ),
  )
  // No bell is in view by which the count would load itself.
  void reload(unreadOf(userId))
}

/** The user has only asked to see it: a server that can't answer, and silence, need no words. */
const tellWhatWasAnswered = (failure: unknown) =>
  failure instanceof ApiFailure && failure.refusal && tellOfFailure(failure)

/** Marks one as read, if it isn't. */
export async function readNotification(
  { _id, is_read }: NotificationRecord,
  tell: (failure: unknown) => unknown = tellWhatWasAnswered,
) {
  if (!_id || is_read) return
  await sendOnce({
    what: `read notification ${_id}`,
    call: () => apiPostReadNotification(_id),
    apply: userId => applyRead(userId, notification => notification._id === _id),
    tell,
  })
}

/** For whoever sees a daily report without having pressed its notification. Nobody asked for this, so it's quiet. */
export async function readNewestReport() {
  const isSameUser = rememberUser()
  const [page] = await apiGetNotifications(NOTIFICATIONS_PER_PAGE, 0).catch(() => [])
  const newest = page?.find(({ type }) => isPortfolio(type))
  if (newest && isSameUser()) await readNotification(newest, () => {})
}

const READ_ALL = 'read all notifications'

export const useIsReadingAll = () => useIsUnderWay(READ_ALL)

export const readAllNotifications = () =>
  sendOnce({
    what: READ_ALL,
    about: {
      name: getMessage('Notification.NotificationSettingModal.readAllNotification.button.title'),
      place: getMessage('Notification.NotificationList.title'),
    },
    call: apiPostReadAllNotification,
    look: async userId => (await askOnce(unreadOf(userId))) === 0,
    apply: userId => applyRead(userId, () => true),
  })
