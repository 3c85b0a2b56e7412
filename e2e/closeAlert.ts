import { expect, type Page } from '@playwright/test'

/** Reads an alert, which has this text in it, and confirms it. */
export async function closeAlert(page: Page, text: string | RegExp) {
  await expect(page.getByText(text)).toBeVisible()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm', exact: true }).click()
  await expect(page.getByText(text)).toBeHidden()
}
