import type { Page } from '@playwright/test'

/** Changes what the answers of a path carry on their way to the page, until `page.unroute`. */
export const changeData = (
  page: Page,
  path: string,
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each test knows the answer that it changes
  change: (data: any) => unknown,
) =>
  page.route(`**/v3${path}`, async route => {
    const response = await route.fetch()
    const { data } = await response.json()
    await route.fulfill({ response, json: { status: 200, data: change(data) } })
  })
