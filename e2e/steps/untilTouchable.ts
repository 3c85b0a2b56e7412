import type { Page } from '@playwright/test'

/**
 * For so long nothing takes a touch after a dialog or a sheet has come or gone, and a person doesn't tap
 * again either. Playwright would try again and again, and scroll the page meanwhile.
 */
export const untilTouchable = (page: Page) => page.waitForTimeout(350)
