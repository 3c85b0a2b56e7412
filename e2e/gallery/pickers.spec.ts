import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { untilTouchable } from '../steps/untilTouchable'

test("a currency is picked for the app, or for a widget without touching the app's", async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/CurrencyModal', width: 1000 })
  const sheet = page.getByRole('dialog', { name: 'Select Currency' })
  const currency = (name: string) => sheet.getByRole('radio', { name })

  await page.getByRole('button', { name: 'Widget: KRW' }).tap()
  await expect(currency('KRW')).toBeChecked()
  await currency('EUR').tap()
  await expect(page.getByRole('button', { name: 'Widget: EUR' })).toBeVisible()
  await expect(sheet).toHaveCount(0)
  await expect(page.getByText('$1,000 is $1,000.00')).toBeVisible()

  await page.getByRole('button', { name: 'USD' }).click()
  await expect(currency('USD')).toBeChecked()
  await currency('KRW').press('Enter')
  await expect(page.getByText(/^\$1,000 is ₩/)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Widget: EUR' })).toBeVisible()
})

test('an exchange is picked, the last one of a low window too', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ExchangePicker', width: 1000, height: 420 })
  const sheet = page.getByRole('dialog', { name: 'Select Exchange' })
  const log = page.getByTestId('gallery-log')

  await page.getByRole('button', { name: 'every exchange' }).tap()
  const last = sheet.getByRole('button').last()
  await expect(last).toHaveText('Coinone')
  await expect(last).not.toBeInViewport()
  await untilTouchable(page)
  await sheet.getByRole('button').first().hover()
  await page.mouse.wheel(0, 2000)
  await expect(last).toBeInViewport()
  await last.tap()
  await expect(sheet).toHaveCount(0)
  await expect(log.getByText('onSelect "coinone"')).toHaveCount(1)
  await expect(log.getByText('exchange_picker__item')).toContainText('{"item":"coinone"}')

  await page.getByRole('button', { name: 'none passes the filter' }).click()
  await expect(sheet.getByRole('button')).toHaveText(['All Exchanges'])
  await sheet.getByRole('button').press('Enter')
  await expect(log.getByText('onSelect ""')).toHaveCount(1)
})

for (const [path, gallery, opener, title, option] of [
  ['currency/all', 'CurrencyModal', 'USD', 'Select Currency', /^KRW/],
  ['exchanges', 'ExchangePicker', 'every exchange', 'Select Exchange', 'Binance'],
] as const) {
  test(`${title}: a refused list says why, and comes with another try`, async ({ app }) => {
    await app.fault({
      path: `/v3/${path}`,
      envelope: { status: 5000, error: 'Not now' },
      times: 0,
    })
    const page = await app.open({ path: `/gallery/${gallery}`, width: 1000 })
    const sheet = page.getByRole('dialog', { name: title })
    await button(page, opener).click()
    await expect(sheet.getByText('Not now')).toBeVisible()
    await untilTouchable(page)
    // The list also comes by itself, and the button would go before a slow press.
    await sheet.getByRole('button', { name: 'Try Again' }).click()
    await app.call('POST', '/__sandbox/reset')
    await expect(sheet.getByText(option)).toBeVisible()
  })
}
