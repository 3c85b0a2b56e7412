import { expect, type Locator, type Page } from '@playwright/test'

const steps = 12

/** Moves a finger over the page, from the middle of an element, on which it may rest until that is noticed. */
export async function drag(
  page: Page,
  from: Locator,
  dx: number,
  dy: number,
  isNoticed?: () => Promise<unknown>,
) {
  // What has just opened takes no finger for a moment.
  await expect(page.getByTestId('touch-break')).toHaveCount(0)
  // What stands on a sheet comes into view with it.
  await expect(from).toBeInViewport()
  await (await from.elementHandle())!.waitForElementState('stable')
  const { x, y, width, height } = (await from.boundingBox())!
  const client = await page.context().newCDPSession(page)
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', part: number) =>
    client.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : [{ x: x + width / 2 + dx * part, y: y + height / 2 + dy * part }],
    })
  await send('touchStart', 0)
  await isNoticed?.()
  for (let step = 1; step <= steps; step += 1) {
    await send('touchMove', step / steps)
    await page.waitForTimeout(16)
  }
  await send('touchEnd', 1)
  await client.detach()
}
