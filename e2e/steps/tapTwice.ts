import type { Locator } from '@playwright/test'

/**
 * Taps one place twice as a quick finger does, whatever has come there in between. `across` tells how far from the
 * target's left end, with its width as 1.
 */
export async function tapTwice(target: Locator, gap = 200, across = 0.5) {
  const page = target.page()
  await target.click({ trial: true })
  const { x, y, width, height } = (await target.boundingBox())!
  await page.mouse.move(x + width * across, y + height / 2)
  // Neither waits for the page: a busy one would get the second too late for that of a quick finger.
  const tap = () => Promise.all([page.mouse.down(), page.mouse.up()])
  await Promise.all([tap(), page.waitForTimeout(gap).then(tap)])
}
