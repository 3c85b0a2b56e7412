import type { Page } from '@playwright/test'

/** The pages of a list that the service gives from now on, for paths that hold this one. */
export function servedPages<Row>(page: Page, path: string) {
  const pages: Row[][] = []
  page.on('response', async response => {
    if (!response.url().includes(`/v3${path}`) || response.request().method() !== 'GET') return
    // One that comes with the end of the test isn't read any more.
    const answer = await response.json().catch(() => undefined)
    if (answer?.data) pages.push(answer.data)
  })
  return pages
}
