import type { NotificationEvent } from '@/core/device/notifications'
import type { PushMessage } from '@/core/device/pushMessaging'
import { parseAndHandleAction } from './parseAndHandleAction'

/** A press on a notification that the app has shown. */
export function handleForegroundMessageEvent({ type, notification }: NotificationEvent) {
  if (type === 'press' && notification) void parseAndHandleAction(notification.data)
}
export const handleBackgroundMessageEvent = handleForegroundMessageEvent

/** A press on a notification that the system has shown, which opened the app. */
export const handleClickedMessageOnBackground = ({ data }: PushMessage) =>
  parseAndHandleAction(data)
