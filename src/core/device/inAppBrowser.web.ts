import type { inAppBrowser as native } from './inAppBrowser'
import { openTab } from './links.web'

const CHECK_INTERVAL = 300
let tab: Window | undefined

export const inAppBrowser: typeof native = {
  isAvailable: async () => true,
  async open(url) {
    const opened = openTab(url)
    tab = opened
    while (!opened.closed) await new Promise(resolve => setTimeout(resolve, CHECK_INTERVAL))
  },
  close: () => tab?.close(),
}
