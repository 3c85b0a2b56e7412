import type { Locator } from '@playwright/test'

/**
 * Taps one place twice as a quick finger does, whatever has come there in between. `across` tells how far from the
 * target's left end, with its width as 1.
 */
export async function tapTwice(target: Locator, gap = 200, across = 0.5) {
  const page = target.page()
  await target.click({ trial: true })
  const { x, y, width, height } = (await target.boundingBox())!
  for (const pause of [gap, 0]) {
    await page.mouse.click(x + width * across, y + height / 2)
    await page.waitForTimeout(pause)
  }
}
