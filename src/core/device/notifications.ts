import { requireOptionalNativeModule } from 'expo'
import type { NotificationResponse } from 'expo-notifications'
import { SECOND, wait } from '@/core/config/time'
import { appState } from './appState'
import { pushTriggerOf } from './pushMessaging'

type NotificationImportance = 'low' | 'default' | 'high'

export type NotificationChannel = {
  id: string
  name: string
  importance?: NotificationImportance
  vibrationPattern?: number[]
}

export type LocalNotification = {
  id: string
  title: string
  body?: string
  channelId: string
  importance?: NotificationImportance
  vibrationPattern?: number[]
  /** False keeps it on display when it is pressed. */
  autoCancel?: boolean
  data?: Record<string, string>
}

export type NotificationEvent = {
  type: 'press' | 'dismissed'
  notification?: { id: string; data?: Record<string, string> }
}

export type NotificationEventHandler = (event: NotificationEvent) => unknown

/** The app's own native module: Expo's badge count of 0 would take all notifications off the display. */
type LauncherBadge = { setCount: (count: number) => Promise<void>; raise: () => Promise<void> }

const SHOWN_WITHIN = SECOND
const CHECK_INTERVAL = 50

let loading: Promise<typeof import('expo-notifications')> | undefined
const handlers: Partial<Record<'foreground' | 'background', NotificationEventHandler>> = {}

const badge = () => requireOptionalNativeModule<LauncherBadge>('LauncherBadge')

async function load() {
  const module = await import('expo-notifications')
  module.setNotificationHandler({
    // A push message that arrives while the app is in front is shown by the app, not by the system.
    handleNotification: async notification => {
      const isShown = !pushTriggerOf(notification)
      return {
        shouldShowBanner: isShown,
        shouldShowList: isShown,
        shouldPlaySound: isShown,
        shouldSetBadge: false,
      }
    },
  })
  // The press that started the app may be told of as well as found here, so whoever comes first takes it.
  const takePress = () => {
    const press = module.getLastNotificationResponse()
    if (!press || isShownBySystem(press)) return
    module.clearLastNotificationResponse()
    tellPress(press)
  }
  module.addNotificationResponseReceivedListener(takePress)
  takePress()
  return module
}

/** The app asks for these when it comes to the front. Of all others the press may arrive later than that. */
function isShownBySystem({ notification }: NotificationResponse) {
  const trigger = pushTriggerOf(notification)
  return trigger !== undefined && !trigger.remoteMessage
}

const expo = () => (loading ??= load())
const listenToPresses = () => void expo().catch(() => {})

function tellPress({ notification }: NotificationResponse) {
  const { identifier: id, content } = notification.request
  const handler = appState.current() === 'active' ? handlers.foreground : handlers.background
  handler?.({ type: 'press', notification: { id, data: content.data as Record<string, string> } })
}

async function displayed() {
  const shown = await (await expo()).getPresentedNotificationsAsync()
  return shown.map(({ request }) => ({ id: request.identifier }))
}

/** The system shows a notification a moment after it took it; who counts them next must find it. */
async function untilDisplayed(id: string) {
  const latest = performance.now() + SHOWN_WITHIN
  while (performance.now() < latest && !(await displayed()).some(shown => shown.id === id))
    await wait(CHECK_INTERVAL)
}

export const notifications = {
  /** Answers with the id of the channel to use. */
  async createChannel({ id, name, importance = 'default', vibrationPattern }: NotificationChannel) {
    const { AndroidImportance, setNotificationChannelAsync } = await expo()
    const levels = {
      low: AndroidImportance.LOW,
      default: AndroidImportance.DEFAULT,
      high: AndroidImportance.HIGH,
    }
    const channel = await setNotificationChannelAsync(id, {
      name,
      importance: levels[importance],
      enableVibrate: vibrationPattern !== undefined,
      vibrationPattern,
    })
    return channel?.id ?? id
  },
  async listChannels(): Promise<{ id: string }[]> {
    return (await expo()).getNotificationChannelsAsync()
  },
  async deleteChannel(id: string) {
    await (await expo()).deleteNotificationChannelAsync(id)
  },
  /** Settles once the notification is on display. */
  async show(notification: LocalNotification): Promise<void> {
    const { id, title, body, data } = notification
    const { scheduleNotificationAsync } = await expo()
    await scheduleNotificationAsync({
      identifier: id,
      content: {
        title,
        body,
        data,
        priority: notification.importance,
        vibrate: notification.vibrationPattern,
        autoDismiss: notification.autoCancel,
        sound: true,
      },
      trigger: { channelId: notification.channelId },
    })
    await untilDisplayed(id)
  },
  /** Those on display, in the system's order. */
  displayed,
  async cancel(id: string) {
    await (await expo()).dismissNotificationAsync(id)
  },
  async cancelAll() {
    await (await expo()).dismissAllNotificationsAsync()
  },
  setBadgeCount: async (count: number): Promise<void> => badge()?.setCount(count),
  raiseBadgeCount: async (): Promise<void> => badge()?.raise(),
  setForegroundEventHandler(fn: NotificationEventHandler) {
    handlers.foreground = fn
    listenToPresses()
  },
  setBackgroundEventHandler(fn: NotificationEventHandler) {
    handlers.background = fn
    listenToPresses()
  },
}
