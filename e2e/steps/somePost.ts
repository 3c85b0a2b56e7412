import { expect, type Page } from '@playwright/test'
import type { App } from './fixtures'

/** What is seen of the post with the id 7 on its own screen: for tests that only need another screen. */
export const somePost = (page: Page) =>
  page.getByText('What I learned from 300 days of being copied')

/** Taps a notification of that post, which is for this account and leads to it. */
export async function openSomePostAs(app: App, page: Page, userId: string) {
  await app.push({ data: { kind: 'post', post_id: '7', account_id: userId }, opened: true })
  await expect(somePost(page)).toBeVisible()
}
