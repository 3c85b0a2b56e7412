import type { Page } from '@playwright/test'

/**
 * Waits until the app takes no touches for a moment, which it does when something has moved under the finger. The
 * page is asked, since a click from here might come when the moment is over.
 */
export const touchBreak = (page: Page) =>
  page.waitForFunction(() =>
    document
      .elementFromPoint(innerWidth / 2, innerHeight / 2)
      ?.matches('[data-testid="touch-break"]'),
  )
