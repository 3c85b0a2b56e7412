import type { Locator } from '@playwright/test'

/** Taps one place twice as a quick finger does, whatever has come there in between. */
export async function tapTwice(target: Locator, gap = 200) {
  const page = target.page()
  await target.click({ trial: true })
  const { x, y, width, height } = (await target.boundingBox())!
  for (const pause of [gap, 0]) {
    await page.mouse.click(x + width / 2, y + height / 2)
    await page.waitForTimeout(pause)
  }
}
