/*
 * Shares one position from the portfolio, hides its details and the user's name, and saves the
 * picture.
 */
import { button, tab } from '../steps/find'
import { expect, test } from '../steps/fixtures'

test('a coin is shared as it stood, with no more than the user wants to show', async ({ app }) => {
  // The tall window leaves room for the long portfolio and the sheet above it.
  const page = await app.open({ signedInAs: 'every-asset@example.com', height: 3000 })
  const sheet = page.getByRole('dialog')
  await tab(page, 'Portfolio').click()
  await button(page, /^Binance/).click()
  await button(page, /^SOL\s*Futures/).click()
  await sheet.getByRole('button', { name: 'Share' }).click()
  await expect(page.getByText('Code 88YTGZN')).toBeVisible()
  await expect(page.getByText('Current Price')).toBeVisible()

  await page.getByRole('checkbox', { name: 'Show details' }).click()
  await page.getByRole('checkbox', { name: 'Display username' }).click()
  await expect(page.getByText('Join Quillorn now!')).toBeVisible()
  // The details keep their place and only turn transparent. Playwright still counts such an
  // element as visible, so the style is what has to be checked.
  await expect(page.getByText('Current Price').locator('..')).toHaveCSS('opacity', '0')

  await sheet.getByRole('button', { name: 'Share' }).click()
  const saving = page.waitForEvent('download')
  await page.getByRole('button', { name: 'Save Image' }).click()
  await saving
  await expect(page.getByText('Photo saved to gallery.')).toBeVisible()
  await expect(page.getByText('Code 88YTGZN')).toBeVisible()
})
