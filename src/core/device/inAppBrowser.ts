import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { nextInFront } from './nextInFront'

const findBrowser = () =>
  getCustomTabsSupportingBrowsersAsync().then(
    ({ preferredBrowserPackage }) => preferredBrowserPackage ?? undefined,
    () => undefined,
  )

export const inAppBrowser = {
  isAvailable: async () => (await findBrowser()) !== undefined,
  /**
   * Settles when the user is back in the app. Whoever came by the app's icon finds the page among the
   * recent apps again.
   */
  async open(url: string): Promise<void> {
    // Without its name, other apps that claim the address would be offered it, and the token in it.
    await openBrowserAsync(url, { browserPackage: await findBrowser() })
    await nextInFront()
  },
  /** A link that leads back to the app closes the page by itself. */
  close() {},
}
