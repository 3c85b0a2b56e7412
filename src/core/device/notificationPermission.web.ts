import type { notificationPermission as native } from './notificationPermission'
import { standIn } from './standIn'
import { trace } from './trace'

// Notifications show inside the page, so the browser's own permission is not needed.
export const notificationPermission: typeof native = {
  check: async () => standIn.get('notificationPermission'),
  async request() {
    if (standIn.get('notificationPermission') === 'denied')
      standIn.set({ notificationPermission: 'granted' })
    return standIn.get('notificationPermission')
  },
  openSettings: async () => trace.add('notificationPermission', 'openSettings'),
}
