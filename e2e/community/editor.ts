import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { openFeed } from './community'

/** Of the editor in front: another one may wait beneath. */
export const title = (page: Page) =>
  page.getByPlaceholder('Title (optional)').filter({ visible: true })
export const content = (page: Page) =>
  page.getByPlaceholder(/^Share your thoughts/).filter({ visible: true })
export const write = (page: Page) => button(page, 'Post Editor').last().click()

/** Goes to the feed, and begins a post there. */
export async function writeAnew(page: Page) {
  await openFeed(page)
  await write(page)
}

const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

export async function addPicture(page: Page) {
  const choosing = page.waitForEvent('filechooser')
  await button(page, 'Image').click()
  await (await choosing).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: pixel })
}
