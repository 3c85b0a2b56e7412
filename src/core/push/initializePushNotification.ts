import { pushMessaging } from '@/core/device/pushMessaging'
import { updateFirebaseToken } from '@/core/session/accountCalls'
import { checkNotificationPermission, requestNotificationPermission } from './permission'

async function isAllowed(mayAsk: boolean) {
  let status = await checkNotificationPermission()
  if (status === 'denied' && mayAsk) status = await requestNotificationPermission()
  return status === 'granted' || status === 'limited'
}

let hasFailed = false

/** Registers this device for the push messages of every account on it, where the user allows them. */
export async function initializePushNotification({ mayAsk = true } = {}) {
  const token = (await isAllowed(mayAsk)) && (await pushMessaging.getToken())
  hasFailed = !token
  if (token) updateFirebaseToken(token)
}

/**
 * For each return to the app: the user may have allowed messages in the system's settings. Nobody is asked
 * again, since the system's question ends in such a return itself.
 */
export async function registerOnceAllowed() {
  if (hasFailed) await initializePushNotification({ mayAsk: false })
}
