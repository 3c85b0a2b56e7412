import * as expo from 'expo-notifications'
import { appState, type AppStateName } from './appState'
import { notificationPermission } from './notificationPermission'
import { notifications } from './notifications'
import { pushMessaging } from './pushMessaging'

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  getPresentedNotificationsAsync: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  dismissAllNotificationsAsync: jest.fn(),
  requestPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}))

const mocked = jest.mocked(expo)

const responseOf = (identifier: string, trigger: object, data: object) =>
  ({
    notification: { date: 1, request: { identifier, trigger, content: { data } } },
  }) as unknown as expo.NotificationResponse

const pushed = responseOf(
  'm1',
  { type: 'push' },
  { kind: 'post', id: '7', from: '12', 'google.sent_time': '1' },
)
const local = responseOf('n1', { channelId: 'high_priority' }, { kind: 'post' })

function startWith(response: expo.NotificationResponse | null) {
  let last = response
  mocked.getLastNotificationResponse.mockImplementation(() => last)
  mocked.clearLastNotificationResponse.mockImplementation(() => void (last = null))
}

test('the push message that opened the app is handed out once, without what the service added', async () => {
  startWith(pushed)
  expect(await pushMessaging.takeOpeningMessage()).toMatchObject({
    messageId: 'm1',
    data: { kind: 'post', id: '7' },
  })
  expect(await pushMessaging.takeOpeningMessage()).toBeNull()
})

test('each press on what the app has shown reaches its handler once, also the one that started the app', async () => {
  startWith(local)
  const handle = jest.fn()
  notifications.setForegroundEventHandler(handle)
  notifications.setBackgroundEventHandler(handle)
  await notifications.cancelAll()
  const tell = mocked.addNotificationResponseReceivedListener.mock.calls[0]![0]
  tell(local)
  expect(handle.mock.calls).toEqual([
    [{ type: 'press', notification: { id: 'n1', data: { kind: 'post' } } }],
  ])

  const press = (response: expo.NotificationResponse) => {
    startWith(response)
    tell(response)
  }
  // It may have stayed on display.
  press(local)
  expect(handle).toHaveBeenCalledTimes(2)
  press(pushed)
  expect(handle).toHaveBeenCalledTimes(2)
  press(responseOf('m2', { type: 'push', remoteMessage: {} }, { kind: 'post' }))
  expect(handle).toHaveBeenCalledTimes(3)
  expect(await pushMessaging.takeOpeningMessage()).toBeNull()
})

test('a notification counts as shown only once the system displays it', async () => {
  const shown = [[], [], [local.notification]]
  mocked.getPresentedNotificationsAsync.mockImplementation(async () => shown.shift() ?? [])
  await notifications.show({ id: 'n1', title: 'Quillorn', channelId: 'high_priority' })
  expect(shown).toEqual([])
})

test('background work leaves the question for the permission to the next time in front', async () => {
  let tellState: (state: AppStateName) => void = () => {}
  jest.spyOn(appState, 'current').mockReturnValue('background')
  jest.spyOn(appState, 'listen').mockImplementation(fn => {
    tellState = fn
    return () => {}
  })
  const answer = notificationPermission.request()
  await new Promise(resolve => setTimeout(resolve))
  expect(mocked.requestPermissionsAsync).not.toHaveBeenCalled()
  tellState('active')
  expect(await answer).toBe('granted')
})
