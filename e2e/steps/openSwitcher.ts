import { expect, type Page } from '@playwright/test'

/** Holds the account tab until the accounts to choose from are there, which a busy machine takes long for. */
export async function openSwitcher(page: Page) {
  await page.getByRole('tab', { name: 'Account' }).hover()
  await page.mouse.down()
  await expect(page.getByRole('button', { name: 'Add Account' })).toBeVisible()
  await page.mouse.up()
}
