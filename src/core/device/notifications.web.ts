import { appState } from './appState'
import { banners } from './banners.web'
import type {
  notifications as native,
  NotificationChannel,
  NotificationEvent,
  NotificationEventHandler,
} from './notifications'

const channels = new Map<string, NotificationChannel>()
let handleInFront: NotificationEventHandler | undefined
let handleInBackground: NotificationEventHandler | undefined
let badgeCount = 0

const tell = (event: NotificationEvent) =>
  (appState.current() === 'active' ? handleInFront : handleInBackground)?.(event)

async function setBadgeCount(count: number) {
  badgeCount = count
  document.title = document.title.replace(/^(\(\d+\) )?/, count ? `(${count}) ` : '')
}

export const notifications: typeof native = {
  async createChannel(channel) {
    channels.set(channel.id, channel)
    return channel.id
  },
  listChannels: async () => [...channels.values()],
  deleteChannel: async id => void channels.delete(id),
  async show({ id, title, body, autoCancel = true, data }) {
    const notification = { id, data }
    banners.show({
      id,
      title,
      body,
      press() {
        if (autoCancel) banners.remove(id)
        tell({ type: 'press', notification })
      },
      dismiss: () => tell({ type: 'dismissed', notification }),
    })
  },
  displayed: async () => banners.ids().map(id => ({ id })),
  cancel: async id => banners.remove(id),
  cancelAll: async () => banners.ids().forEach(banners.remove),
  setBadgeCount,
  raiseBadgeCount: () => setBadgeCount(badgeCount + 1),
  setForegroundEventHandler: fn => void (handleInFront = fn),
  setBackgroundEventHandler: fn => void (handleInBackground = fn),
}
