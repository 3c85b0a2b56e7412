import { handleAppUrl } from './handleAppUrl'
import { openPage } from './openPage'

/**
 * Opens any address: what the app has a screen for opens there, a page in the in-app browser. Without
 * the in-app flag the page goes to the system, for another app or the browser to take.
 */
export async function openWeb(address = '', isInApp = true, onClose?: () => void) {
  if (!handleAppUrl(address)) await openPage(address, isInApp, onClose)
}

/** Opens a page of the help centre in the support messenger; any other address does nothing. */
export const openIntercom = (address: string) => void handleAppUrl(address)
