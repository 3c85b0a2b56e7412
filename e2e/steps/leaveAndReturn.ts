import type { Page } from '@playwright/test'

/** Puts the app away and takes it up again; a browser without a screen shows all its pages at once. */
export const leaveAndReturn = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })
