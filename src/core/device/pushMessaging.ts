import type { Notification } from 'expo-notifications'
import { AppRegistry } from 'react-native'
import type { Unsubscribe } from './emitter'

export type PushMessage = {
  messageId: string
  notification?: { title?: string; body?: string; android?: { channelId?: string } }
  data?: Record<string, string>
}

// What the push service adds to the message's own data.
const ADDED = /^(google|gcm)\.|^(from|collapse_key|message_type|dataString)$/

const ownData = (data: object) =>
  Object.fromEntries(
    Object.entries(data).filter(([name, value]) => typeof value === 'string' && !ADDED.test(name)),
  ) as Record<string, string>

/** What brought a notification of the push service; nothing for one of the app's own. */
export const pushTriggerOf = ({ request: { trigger } }: Notification) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push' ? trigger : undefined

function messageOf(notification: Notification): PushMessage | null {
  const trigger = pushTriggerOf(notification)
  if (!trigger) return null
  const { identifier, content } = notification.request
  const sent = trigger.remoteMessage
  return {
    messageId: sent?.messageId ?? identifier,
    notification: sent?.notification
      ? {
          title: sent.notification.title ?? undefined,
          body: sent.notification.body ?? undefined,
          android: { channelId: sent.notification.channelId ?? undefined },
        }
      : undefined,
    data: ownData(sent?.data ?? content.data ?? {}),
  }
}

let handleInBackground: ((message: PushMessage) => unknown) | undefined

export const pushMessaging = {
  /** Empty where the push service gives none. */
  getToken: (): Promise<string> =>
    import('expo-notifications')
      .then(notifications => notifications.getDevicePushTokenAsync())
      .then(
        token => String(token.data),
        () => '',
      ),
  /** The message whose notification brought the user here; each is handed out once. */
  async takeOpeningMessage(): Promise<PushMessage | null> {
    const { clearLastNotificationResponse, getLastNotificationResponse } =
      await import('expo-notifications')
    const response = getLastNotificationResponse()
    const message = response && messageOf(response.notification)
    if (message) clearLastNotificationResponse()
    return message
  },
  /** Messages that arrive while the app is in front. */
  listen(fn: (message: PushMessage) => void): Unsubscribe {
    let isListening = true
    let stop: Unsubscribe | undefined
    void import('expo-notifications').then(({ addNotificationReceivedListener }) => {
      if (!isListening) return
      const subscription = addNotificationReceivedListener(notification => {
        const message = messageOf(notification)
        if (message) fn(message)
      })
      stop = () => subscription.remove()
    })
    return () => {
      isListening = false
      stop?.()
    }
  },
  /** Messages that arrive while the app is in the background or closed; set it before the app renders. */
  setBackgroundHandler(fn: (message: PushMessage) => unknown) {
    if (!handleInBackground)
      AppRegistry.registerHeadlessTask('BackgroundMessage', () => async message => {
        await handleInBackground?.(message)
      })
    handleInBackground = fn
  },
}
