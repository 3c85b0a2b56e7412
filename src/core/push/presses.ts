import type { NotificationEvent } from '@/core/device/notifications'
import type { PushMessage } from '@/core/device/pushMessaging'
import { kvGetList, kvSetObj } from '@/core/storage/store'
import { parseAndHandleAction } from './parseAndHandleAction'

/** A press on a notification that the app has shown. */
export function handleForegroundMessageEvent({ type, notification }: NotificationEvent) {
  if (type === 'press' && notification) void parseAndHandleAction(notification.data)
}
export const handleBackgroundMessageEvent = handleForegroundMessageEvent

const KEY_PRESSED = 'pressed_messages'
const REMEMBERED = 20

/**
 * A press on a notification that the system has shown, which opened the app. It counts once, even if the
 * system tells of it again at a later start.
 */
export async function handleClickedMessageOnBackground({ messageId, data }: PushMessage) {
  const pressed = kvGetList<string>(KEY_PRESSED)
  if (pressed.includes(messageId)) return
  kvSetObj(KEY_PRESSED, [messageId, ...pressed].slice(0, REMEMBERED))
  await parseAndHandleAction(data)
}
