import { expect, type Page } from '@playwright/test'

export async function openAccountSettings(page: Page) {
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByRole('link', { name: 'Account Settings', exact: true }).click()
  await expect(page.getByRole('heading', { name: 'Account Settings' })).toBeVisible()
}
