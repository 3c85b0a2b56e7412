import type { Page } from '@playwright/test'

/** Gives the open app a link from outside, as the system does: by a page that hands it on and closes itself. */
export async function followLink(page: Page, link: string) {
  const { origin } = new URL(page.url())
  const other = await page.context().newPage()
  const closed = other.waitForEvent('close', { timeout: 5000 })
  const opened = other.goto(`${origin}/return.html?link=${encodeURIComponent(link)}`)
  await Promise.all([closed, opened.catch(() => {})])
}
