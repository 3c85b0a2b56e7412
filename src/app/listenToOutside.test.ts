import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { appState, type AppStateName } from '@/core/device/appState'
import { notificationPermission } from '@/core/device/notificationPermission'
import { notifications } from '@/core/device/notifications'
import { initializePushNotification } from '@/core/push/initializePushNotification'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetObj, kvSetString } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { listenToOutside } from './listenToOutside'

jest.mock('@/core/device/notifications', () => ({
  notifications: {
    setBadgeCount: jest.fn(),
    createChannel: async () => '',
    listChannels: () => [],
  },
}))
jest.mock('@/core/device/pushMessaging', () => ({
  pushMessaging: {
    getToken: async () => 'push-token',
    takeOpeningMessage: async () => null,
    listen: () => () => {},
  },
}))

const settled = () => new Promise(resolve => setTimeout(resolve))

test('messages that were allowed in the settings of the system arrive from the return on', async () => {
  const check = jest.spyOn(notificationPermission, 'check').mockResolvedValue('denied')
  const request = jest.spyOn(notificationPermission, 'request').mockResolvedValue('blocked')
  let tellState: (state: AppStateName) => void = () => {}
  jest.spyOn(appState, 'listen').mockImplementation(fn => {
    tellState = fn
    return () => {}
  })
  const { sent } = fakeService()
  kvSetString(CACHE_KEY_DEVICE_RANDOM_ID, 'device')
  kvSetObj(StorageKeys.Accounts, [ann])
  const returnToApp = async () => {
    tellState('background')
    tellState('active')
    await settled()
    return sent('POST /firebase').length
  }

  await initializePushNotification()
  listenToOutside()
  jest.mocked(notifications.setBadgeCount).mockClear()
  expect(await returnToApp()).toBe(0)
  expect(notifications.setBadgeCount).toHaveBeenCalledWith(0)
  // The question ends in a return, so a return asks none.
  expect(request).toHaveBeenCalledTimes(1)
  check.mockResolvedValue('granted')
  expect(await returnToApp()).toBe(1)
  expect(await returnToApp()).toBe(1)
})
