import { expect, type Page } from '@playwright/test'
import { button } from './find'
import { untilTouchable } from './untilTouchable'

/** Reads a dialog, which has this text and this button in it, and closes it by the button. */
export async function closeDialog(page: Page, text: string | RegExp, name: string) {
  const answer = button(page, name)
  // The sheet or the screen below may say the same.
  const dialog = page
    .getByRole('dialog')
    .filter({ has: page.getByText(text) })
    .filter({ has: answer })
  await expect(dialog).toBeVisible()
  await dialog.locator(answer).click()
  await expect(dialog).toBeHidden()
  await untilTouchable(page)
}

/** Reads an alert, which has this text in it, and confirms it. */
export const closeAlert = (page: Page, text: string | RegExp) => closeDialog(page, text, 'Confirm')
