import { notifications, type NotificationChannel } from '@/core/device/notifications'
import { isNoted, note } from '@/core/storage/notes'
import { sendEventError } from '@/core/telemetry/events'

export const HIGH_PRIORITY = 'high_priority'
export const LOW_PRIORITY = 'low_priority'
const KEY_CLEANED = 'notification_channel_cleaned'

export const VIBRATION_PATTERN = [300, 500]

const high = { name: 'Important Notifications', importance: 'high' } as const
const low = { name: 'Default Notifications', importance: 'default' } as const

/** Makes a channel where it is missing. One that only a message names is like the low one. */
export const createChannel = (
  id: string,
  kind: Omit<NotificationChannel, 'id'> = id === HIGH_PRIORITY ? high : low,
) => notifications.createChannel({ id, vibrationPattern: VIBRATION_PATTERN, ...kind })

/** Makes the app's channels, once for an installation. */
export async function createNotificationChannelForAndroid() {
  for (const id of [HIGH_PRIORITY, LOW_PRIORITY]) {
    if (isNoted(id)) continue
    await createChannel(id)
    note(id)
  }
}

/** Takes away what earlier versions of the app had, once for an installation. */
export async function clearOldNotificationChannelForAndroid() {
  if (isNoted(KEY_CLEANED)) return
  try {
    for (const { id } of await notifications.listChannels())
      if (id !== HIGH_PRIORITY && id !== LOW_PRIORITY) await notifications.deleteChannel(id)
    note(KEY_CLEANED)
  } catch (error) {
    sendEventError('try_catch', { name: 'clear_notification', error: String(error) })
  }
}
