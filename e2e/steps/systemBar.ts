import type { Page } from '@playwright/test'

/** Lets the page lie under the system's bar at the bottom, as Android's does. */
export async function showSystemBar(page: Page, height: number) {
  const browser = await page.context().newCDPSession(page)
  await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: height } })
}
