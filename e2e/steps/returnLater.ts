import type { Page } from '@playwright/test'
import { leaveAndReturn } from './leaveAndReturn'

/** Puts the app away as it stands, and takes it up again hours later. */
export async function returnLater(page: Page, hours: number) {
  await page.clock.setSystemTime(Date.now() + hours * 3_600_000)
  await leaveAndReturn(page)
}
