/*
 * Opens a page in a tab and waits until that tab is closed or `nextInFront` settles, whichever
 * comes first. `tab` keeps the newest one for `close`.
 */
import { wait } from '@/core/config/time'
import type { inAppBrowser as native } from './inAppBrowser'
import { openTab } from './links.web'
import { nextInFront } from './nextInFront'

const CHECK_INTERVAL = 300
let tab: Window | undefined

export const inAppBrowser: typeof native = {
  isAvailable: async () => true,
  async open(url) {
    const opened = openTab(url)
    tab = opened
    // Whoever comes back may leave the page open beside the app.
    let isBack = false
    void nextInFront().then(() => (isBack = true))
    while (!opened.closed && !isBack) await wait(CHECK_INTERVAL)
  },
  close: () => tab?.close(),
}
