import type { PermissionResponse } from 'expo'
import { Linking } from 'react-native'
import { inFront } from './nextInFront'

export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked'

const statusOf = ({ status, canAskAgain }: PermissionResponse): PermissionStatus => {
  if (status === 'granted') return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

const unavailable = (): PermissionStatus => 'unavailable'

export const notificationPermission = {
  check: () =>
    import('expo-notifications')
      .then(notifications => notifications.getPermissionsAsync())
      .then(statusOf, unavailable),
  /**
   * Asks the user, where the system still allows it, and not before there is somebody to ask: a question
   * put while only background work runs counts as refused for good.
   */
  async request() {
    await inFront()
    return import('expo-notifications')
      .then(notifications => notifications.requestPermissionsAsync())
      .then(statusOf, unavailable)
  },
  openSettings: (): Promise<void> => Linking.openSettings(),
}
