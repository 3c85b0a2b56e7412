import type { Page } from '@playwright/test'

/** The pages of a list that the service gives from now on, for paths that hold this one. */
export function servedPages<Row>(page: Page, path: string) {
  const pages: Row[][] = []
  page.on('response', async response => {
    if (!response.url().includes(`/v3${path}`) || response.request().method() !== 'GET') return
    const { data } = await response.json()
    if (data) pages.push(data)
  })
  return pages
}
