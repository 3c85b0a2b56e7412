import type { Locator } from '@playwright/test'

/**
 * Taps one place twice as a quick finger does, whatever has come there in between. `across` tells how far from the
 * target's left end, with its width as 1.
 */
export async function tapTwice(target: Locator, gap = 200, across = 0.5) {
  const page = target.page()
  await target.click({ trial: true })
  const { x, y, width, height } = (await target.boundingBox())!
  const place = { x: x + width * across, y: y + height / 2 }
  // The page makes the second tap by its own clock: from here it would come to a busy page a second later, as a
  // slow finger's that means it.
  const taps = await page.evaluateHandle(
    ({ x, y, gap }) => {
      const tapAgain = () => {
        const target = document.elementFromPoint(x, y)!
        for (const name of ['pointerdown', 'mousedown', 'pointerup', 'mouseup', 'click']) {
          const buttons = name.endsWith('down') ? 1 : 0
          const at = { clientX: x, clientY: y, buttons, pointerId: 1, isPrimary: true }
          target.dispatchEvent(
            new PointerEvent(name, {
              ...at,
              pointerType: 'mouse',
              bubbles: true,
              cancelable: true,
            }),
          )
        }
      }
      const second = new Promise<void>(done => {
        const follow = () => setTimeout(() => done(tapAgain()), gap)
        addEventListener('click', follow, { capture: true, once: true })
      })
      return { second }
    },
    { ...place, gap },
  )
  await page.mouse.click(place.x, place.y)
  await taps.evaluate(({ second }) => second)
}
