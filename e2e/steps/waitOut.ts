import { expect, type Locator, type Page } from '@playwright/test'

/**
 * Puts the page's clock forward until something is seen, with time in between for what the page asks the
 * service for. It needs `page.clock.install()`.
 */
export const waitOut = (page: Page, seen: Locator) =>
  expect(async () => {
    await page.clock.runFor(2000)
    await expect(seen).toBeVisible({ timeout: 200 })
  }).toPass()
