import type { Page } from '@playwright/test'
import { leaveAndReturn } from './leaveAndReturn'

/** Puts the app away as it stands, and takes it up again hours later. */
export async function returnLater(page: Page, hours: number) {
  const ahead = hours * 3_600_000
  const service = await page.locator('meta[name="quillorn-service"]').getAttribute('content')
  // The service's clock has gone on as well.
  await fetch(`${service}/__sandbox/clock`, { method: 'POST', body: JSON.stringify({ ahead }) })
  await page.clock.setSystemTime(Date.now() + ahead)
  await leaveAndReturn(page)
}
