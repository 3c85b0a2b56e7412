import type { Page } from '@playwright/test'

/** What is seen of the post with the id 7 on its own screen: for tests that only need another screen. */
export const somePost = (page: Page) =>
  page.getByText('What I learned from 300 days of being copied')
