/*
 * Runs the handlers of received messages against a mocked notifications module that keeps display,
 * channels and badge in memory. Each test fills the display, hands over a message and reads what
 * is left. Room is made from 24 displayed on, so the number of old ones decides the outcome.
 */
import type { LocalNotification, NotificationChannel } from '@/core/device/notifications'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetObj } from '@/core/storage/store'
import { ann, ben } from '@/testing/people'
import {
  handleReceivedMessageOnBackgroundAndroid,
  handleReceivedMessageOnForeground,
} from './messages'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockDisplay = new Map<string, Partial<LocalNotification>>()
const mockChannels = new Map<string, NotificationChannel>()
const mockBadge = { count: 0 }

jest.mock('@/core/device/notifications', () => ({
  notifications: {
    async createChannel(channel: NotificationChannel) {
      mockChannels.set(channel.id, channel)
      return channel.id
    },
    show: async (shown: LocalNotification) => void mockDisplay.set(shown.id, shown),
    displayed: async () => [...mockDisplay.keys()].map(id => ({ id })),
    cancel: async (id: string) => void mockDisplay.delete(id),
    cancelAll: async () => mockDisplay.clear(),
    setBadgeCount: async (count: number) => void (mockBadge.count = count),
    raiseBadgeCount: async () => void (mockBadge.count += 1),
  },
}))

/**
 * Its `kind` keeps the background handler from leaving it to the messenger.
 */
const message = { messageId: 'new', data: { kind: 'post', post_id: '7', short_title: 'Hello' } }

function displayOld(count: number) {
  mockDisplay.clear()
  for (let id = 1; id <= count; id += 1) mockDisplay.set(`old ${id}`, {})
}

test('in front, the app shows a message with all that its tap needs', async () => {
  // 22 old ones and the new one make 23, one below the limit, so nothing is cleared.
  displayOld(22)
  await handleReceivedMessageOnForeground(message)
  expect(mockDisplay.size).toBe(23)
  expect(mockDisplay.get('new')).toMatchObject({
    title: 'Quillorn',
    body: 'Hello',
    channelId: 'low_priority',
    data: message.data,
  })
})

test('a message for somebody who has signed out is shown to nobody', async () => {
  // These accounts stay stored for the tests below, whose message has no `account_id` and so
  // passes.
  kvSetObj(StorageKeys.Accounts, [ann])
  displayOld(0)
  for (const { id } of [ann, ben]) {
    const data = { ...message.data, account_id: id }
    await handleReceivedMessageOnForeground({ messageId: `for ${id}`, data })
  }
  expect([...mockDisplay.keys()]).toEqual([`for ${ann.id}`])
})

test.each([
  ['high_priority', { name: 'Important Notifications', importance: 'high' }],
  ['leagues', { name: 'Default Notifications', importance: 'default' }],
])('a message may name the channel "%s"', async (channelId, channel) => {
  displayOld(0)
  await handleReceivedMessageOnForeground({ ...message, notification: { android: { channelId } } })
  expect(mockChannels.get(channelId)).toMatchObject(channel)
  expect(mockDisplay.get('new')).toMatchObject({ channelId })
})

test('when the display is full only the newest message stays, in front', async () => {
  // The new one is the 24th: all are cleared, and it is shown again, now in the high channel.
  displayOld(23)
  await handleReceivedMessageOnForeground(message)
  expect([...mockDisplay.keys()]).toEqual(['new'])
  expect(mockDisplay.get('new')).toMatchObject({ channelId: 'high_priority' })
})

test('and in the background, where the system may show it only after the others have gone', async () => {
  // Here the handler shows nothing at first. It clears the 24, shows the message and finds it
  // alone, so it stays.
  displayOld(24)
  mockBadge.count = 2
  await handleReceivedMessageOnBackgroundAndroid(message)
  expect([...mockDisplay.keys()]).toEqual(['new'])
  expect(mockBadge.count).toBe(3)

  displayOld(24)
  const { clear } = mockDisplay
  // Plays the system that shows its own copy once there is room. The handler then counts two and
  // cancels its own. Replaced only after `displayOld`, which clears the display too.
  mockDisplay.clear = () => {
    clear.call(mockDisplay)
    mockDisplay.set("the system's", {})
  }
  await handleReceivedMessageOnBackgroundAndroid(message)
  mockDisplay.clear = clear
  expect([...mockDisplay.keys()]).toEqual(["the system's"])
})
