import type { Page } from '@playwright/test'
import { closeAlert, closeDialog } from '../steps/closeAlert'
import { button, tab } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { typeOver } from '../steps/typeOver'

const closeCall = '/v3/operation/position/close'
const editCall = '/v3/key/edit'

const sheet = (page: Page) => page.getByRole('dialog')
const press = (page: Page, name: string) =>
  sheet(page).getByRole('button', { name, exact: true }).click()

/** The own portfolio with its keys open, on a screen that is high enough for all of it. */
async function openPortfolio(app: App) {
  const page = await app.open({ signedInAs: 'every-asset@example.com', height: 3000 })
  await tab(page, 'Portfolio').click()
  for (const key of [/^Binance/, /^Bybit/]) await page.getByRole('button', { name: key }).click()
  return page
}
const rowOf = (page: Page, asset: RegExp) => page.getByRole('button', { name: asset })

test('a position is closed with one request, and its end is told whatever becomes of the answer', async ({
  app,
}) => {
  const page = await openPortfolio(app)
  const close = async (position: RegExp) => {
    await rowOf(page, position).click()
    await press(page, 'Market Close')
    const question = sheet(page).filter({ hasText: 'at the market price' })
    await question.getByRole('button', { name: 'Close', exact: true }).click()
    await expect(question).toHaveCount(0)
  }
  const leave = async () => {
    await page.keyboard.press('Escape')
    await expect(sheet(page)).toHaveCount(0)
  }

  await rowOf(page, /^SOL\s*Futures/).click()
  await press(page, 'Market Close')
  await closeDialog(page, /SOL Long 36\.565\nBinance · All kinds · \w{4}\.+\w{4}$/, 'Cancel')
  await leave()
  expect(await app.requests(closeCall)).toHaveLength(0)

  // Nothing is left of the first, and the key of the second may not trade.
  for (const position of [/^LINK\s*Futures/, /^BTC\s*Futures\s*3x/]) {
    await close(position)
    await button(page, 'Confirm').click()
    await expect(sheet(page).getByRole('button', { name: 'Market Close' })).toBeVisible()
    await leave()
  }

  await app.fault({ path: closeCall, loseAnswer: true })
  await close(/^SOL\s*Futures/)
  await expect(page.getByText('Your position was successfully closed.')).toBeVisible()
  await expect(rowOf(page, /^SOL\s*Futures/)).toHaveCount(0)
  await expect(sheet(page)).toHaveCount(0)
  expect(await app.requests(closeCall)).toHaveLength(3)
})

test('the entry price of a coin is changed to what was typed, and set back', async ({ app }) => {
  const page = await openPortfolio(app)
  const coin = rowOf(page, /^ETH\s*Spot/)
  const price = page.getByRole('textbox', { name: 'Price' })
  const sent = async () =>
    (await app.requests(editCall)).map(({ body }) => (body as { buy_average: string }).buy_average)

  await coin.click()
  await press(page, 'Edit Entry Price')
  // The price as it is written, and nothing to send while it stays.
  await expect(price).toHaveValue(/^\d,\d{3}\.\d\d$/)
  await press(page, 'Done')
  await press(page, 'Edit Entry Price')
  for (const typed of ['', '0']) {
    await price.fill(typed)
    await press(page, 'Done')
    await expect(sheet(page).getByText('Enter a price above 0')).toBeVisible()
  }
  expect(await sent()).toEqual([])

  // A refusal leads back to the figures, and what was typed stays.
  await app.fault({ path: editCall, envelope: { status: 5099, error: 'Not now.' } })
  await price.blur()
  await typeOver(price, '3,000.5')
  await press(page, 'Done')
  await closeAlert(page, 'Not now.')
  await press(page, 'Edit Entry Price')
  await expect(price).toHaveValue('3,000.5')

  await app.fault({ path: editCall, loseAnswer: true })
  await press(page, 'Done')
  await expect(page.getByText('ETH: Entry price was successfully updated')).toBeVisible()
  await expect(sheet(page)).toHaveCount(0)

  await coin.click()
  await expect(sheet(page).getByText('*$3,000.50')).toBeVisible()
  await press(page, 'Reset Entry Price')
  await button(page, 'Reset').click()
  await expect(sheet(page)).toHaveCount(0)
  await coin.click()
  await expect(sheet(page).getByRole('button', { name: 'Reset Entry Price' })).toHaveCount(0)
  expect(await sent()).toEqual(['3000.5', '3000.5', '0'])
})
