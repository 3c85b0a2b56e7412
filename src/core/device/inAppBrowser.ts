import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { nextInFront } from './nextInFront'

export const inAppBrowser = {
  isAvailable: () =>
    getCustomTabsSupportingBrowsersAsync().then(
      ({ browserPackages }) => browserPackages.length > 0,
      () => false,
    ),
  /** Settles when the page has been closed again. */
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { createTask: false })
    await nextInFront()
  },
  /** The page lies in the app's own task, so the system closes it when a link leads back to the app. */
  close() {},
}
