import { notifications } from '@/core/device/notifications'
import type { PushMessage } from '@/core/device/pushMessaging'
import { storedAccounts } from '@/core/session/accounts'
import { notificationEvent } from '@/core/telemetry/events'
import { createChannel, HIGH_PRIORITY, LOW_PRIORITY, VIBRATION_PATTERN } from './channels'

/** The system takes no more of one app's notifications than this, and drops the newest. */
const MOST_DISPLAYED = 24

// What the system's notifications can't do is nobody's trouble: the next message tries again.
const ignored = () => {}

async function display({ messageId, notification, data }: PushMessage, defaultChannel: string) {
  const channelId = await createChannel(notification?.android?.channelId || defaultChannel)
  await notifications.show({
    id: messageId,
    title: data?.title || 'Quillorn',
    body: data?.short_title,
    channelId,
    vibrationPattern: VIBRATION_PATTERN,
    data,
  })
}

/** Makes room when the display is full; the newest message always stays. */
export async function checkMessageLimitAndroid(message: PushMessage, isInBackground: boolean) {
  if ((await notifications.displayed()).length < MOST_DISPLAYED) return
  await notifications.cancelAll()
  await display(message, HIGH_PRIORITY)
  // In the background the system shows the message too, perhaps only now. One of the two is enough.
  if (isInBackground && (await notifications.displayed()).length > 1)
    await notifications.cancel(message.messageId)
}

/** Until the service has heard that somebody was signed out, their messages come here all the same. */
const isForFormerUser = ({ data }: PushMessage) =>
  Boolean(data?.account_id) && !storedAccounts().some(({ id }) => id === data?.account_id)

/** The system shows nothing while the app is in front, so the app does. */
export async function handleReceivedMessageOnForeground(message: PushMessage) {
  if (isForFormerUser(message)) return
  notificationEvent('foreground', 'received', { message })
  await display(message, LOW_PRIORITY)
    .then(() => checkMessageLimitAndroid(message, false))
    .catch(ignored)
  await notifications.setBadgeCount(0).catch(ignored)
}

/** Takes all that the phone shows of the app's messages off its display. */
export async function clearNotifications() {
  await notifications.cancelAll().catch(ignored)
  await notifications.setBadgeCount(0).catch(ignored)
}

/** The messenger's own pushes come by the same way, and what support writes to a person is nobody else's. */
const isOfMessenger = ({ data }: PushMessage) =>
  Boolean(process.env.EXPO_PUBLIC_MESSENGER_APP_ID) && !data?.kind

/** The system shows the message itself. It may end the app as soon as this has settled. */
export async function handleReceivedMessageOnBackgroundAndroid(message: PushMessage) {
  if (isOfMessenger(message)) return
  notificationEvent('background', 'received', { message })
  await notifications.raiseBadgeCount().catch(ignored)
  await checkMessageLimitAndroid(message, true).catch(ignored)
}
