import { pushMessaging } from '@/core/device/pushMessaging'
import { updateFirebaseToken } from '@/core/session/accountCalls'
import { checkNotificationPermission, requestNotificationPermission } from './permission'

async function isAllowed() {
  let status = await checkNotificationPermission()
  if (status === 'denied') status = await requestNotificationPermission()
  return status === 'granted' || status === 'limited'
}

/** Registers this device for the push messages of every account on it, where the user allows them. */
export async function initializePushNotification() {
  const token = (await isAllowed()) && (await pushMessaging.getToken())
  if (token) updateFirebaseToken(token)
}
