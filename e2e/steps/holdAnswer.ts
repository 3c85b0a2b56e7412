import type { Page, Route } from '@playwright/test'

/** Keeps the answers of a path back, or the next few, until the returned function is called. */
export async function holdAnswer(page: Page, path: string, times?: number) {
  let letThrough = () => {}
  const held = new Promise<void>(done => (letThrough = done))
  const hold = async (route: Route) => {
    const response = await route.fetch()
    await held
    await route.fulfill({ response })
  }
  await page.route(`**/v3${path}`, hold, { times })
  return letThrough
}
