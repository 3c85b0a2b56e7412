import { expect, type Page } from '@playwright/test'
import { untilTouchable } from './untilTouchable'

/** Reads a dialog, which has this text in it, and closes it by this button. */
export async function closeDialog(page: Page, text: string | RegExp, button: string) {
  const dialog = page.getByRole('dialog')
  // The screen below may say the same of what it couldn't load.
  const said = dialog.getByText(text)
  await expect(said).toBeVisible()
  await dialog.getByRole('button', { name: button, exact: true }).click()
  await expect(said).toBeHidden()
  await untilTouchable(page)
}

/** Reads an alert, which has this text in it, and confirms it. */
export const closeAlert = (page: Page, text: string | RegExp) => closeDialog(page, text, 'Confirm')
