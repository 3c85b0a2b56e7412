import type { Page } from '@playwright/test'

/** Keeps the answers of a path back until the returned function is called. */
export async function holdAnswer(page: Page, path: string) {
  let letThrough = () => {}
  const held = new Promise<void>(done => (letThrough = done))
  await page.route(`**/v3${path}`, async route => {
    const response = await route.fetch()
    await held
    await route.fulfill({ response })
  })
  return letThrough
}
