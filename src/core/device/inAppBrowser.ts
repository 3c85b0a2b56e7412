import { requireOptionalNativeModule } from 'expo'
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { nextInFront } from './nextInFront'

type OpenPagesModule = { closeAll(): Promise<void> }

/**
 * Each page lies in a task of its own, which outlives the user's way back by the app's icon. The system takes
 * the next page for that one and shows it instead.
 */
const closeAll = () => requireOptionalNativeModule<OpenPagesModule>('OpenPages')?.closeAll()

const findBrowser = () =>
  getCustomTabsSupportingBrowsersAsync().then(
    ({ preferredBrowserPackage }) => preferredBrowserPackage ?? undefined,
    () => undefined,
  )

export const inAppBrowser = {
  isAvailable: async () => (await findBrowser()) !== undefined,
  /**
   * Settles when the user is back in the app. Whoever came by the app's icon finds the page among the
   * recent apps again, until another is opened or the account changes.
   */
  async open(url: string): Promise<void> {
    const browserPackage = await findBrowser()
    await closeAll()
    // Without its name, other apps that claim the address would be offered it, and the token in it.
    await openBrowserAsync(url, { browserPackage })
    await nextInFront()
  },
  /** Nothing that was opened stays, not even among the recent apps. */
  close() {
    void closeAll()
  },
}
