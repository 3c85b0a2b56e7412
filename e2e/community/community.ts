import type { Page } from '@playwright/test'
import { closeDialog } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'

export { expect, test }

export const polar = 'trader@example.com'
export const second = 'second@example.com'

/** The part of a list that shows one post or comment, by a text of its own. */
export const row = (page: Page, text: string) =>
  page
    .locator('div')
    .filter({ has: page.getByText(text) })
    .filter({ has: button(page, /Like/) })
    .last()

/** The like button beside a text; its words tell the count. */
export const heart = (page: Page, text: string) =>
  row(page, text).getByRole('button', { name: /Like/ }).first()

export const openPost = (app: App, page: Page, id: string) =>
  app.follow(page, `qor://x?link=post&id=${id}`)

export async function openFeed(page: Page) {
  await page.getByRole('tab', { name: 'Timeline' }).click()
  await expect(page.getByText('GM traders!')).toBeVisible()
}

/** Chooses from the menu beside a text, and says yes where that asks. */
export async function choose(page: Page, text: string, action: string, question?: string) {
  const actions = page.getByRole('button', { name: 'Actions' })
  const place = page
    .locator('div')
    .filter({ has: page.getByText(text) })
    .filter({ has: actions })
  await place.last().getByRole('button', { name: 'Actions' }).first().click()
  await page.getByRole('menuitem', { name: action }).click()
  if (question) await closeDialog(page, question, action)
}

/** What the service was asked to write, oldest first. */
export const sent = async (app: App, path: string) =>
  (await app.requests(`/v3${path}`)).filter(
    ({ method }) => method !== 'GET' && method !== 'OPTIONS',
  )
