import type { Page } from '@playwright/test'
import { expect, test } from './steps/fixtures'
import { openScreen } from './steps/followLink'

/** What a phone's keyboard takes of the screen; a desktop has none. */
const openKeyboard = (page: Page, height: number) =>
  page.evaluate(height => {
    const viewport = window.visualViewport!
    Object.defineProperty(viewport, 'height', { value: window.innerHeight - height })
    viewport.dispatchEvent(new Event('resize'))
  }, height)

test('a sheet rises with the keyboard, and its content can be scrolled above that', async ({
  app,
}) => {
  const height = 640
  const page = await app.open({ signedInAs: 'bots@example.com', height })
  await app.follow(page, 'qor://open?link=copy_bot&id=b2301-1')
  await page.getByRole('button', { name: 'Copy Trade Settings' }).first().click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: /Stop-Loss\s+Set Up/ }).click()
  await sheet.getByRole('textbox').click()
  await openKeyboard(page, 280)
  const save = sheet.getByRole('button', { name: 'Save' })
  const endOfSave = async () => {
    await save.scrollIntoViewIfNeeded()
    const { y, height } = (await save.boundingBox())!
    return y + height
  }
  await expect.poll(endOfSave).toBeLessThanOrEqual(height - 280)
})

test('the keys reach the end of a sheet that has opened half way', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com', height: 640 })
  await openScreen(page, 'Wallet')
  await page.getByRole('button', { name: 'PayPal' }).click()
  const last = page.getByRole('dialog').getByRole('link', { name: 'Point Rules' })
  await expect(last).not.toBeInViewport()
  await last.focus()
  await expect(last).toBeInViewport({ ratio: 1 })
})

test('a sheet that begins with a field gives the focus back', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'PriceAlarmList')
  const opener = page.getByRole('link', { name: 'Add Alert' })
  await opener.press('Enter')
  await expect(page.getByRole('dialog').getByRole('textbox')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})
