import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { tabBar } from '../steps/tabBar'
import { tryAgain } from '../steps/tryAgain'

const openPortfolio = (page: Page) => tabBar(page).getByText('Portfolio').click()

/** The symbols of the assets in view, from the top. All at once: the list may just be put in order. */
const symbols = (page: Page) =>
  button(page, /Spot|Futures|Earn\b/).evaluateAll(rows =>
    rows
      .map(row => ({ y: row.getBoundingClientRect().y, text: (row as HTMLElement).innerText }))
      .sort((a, b) => a.y - b.y)
      .map(({ text }) => text.split('\n')[0]),
  )

test('the own portfolio is sorted and thinned out as the user says, also after a restart', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'every-asset@example.com', height: 2600 })
  await openPortfolio(page)
  await expect(page.getByText('$23,000.00').first()).toBeVisible()

  await page.getByRole('combobox', { name: 'Keys' }).click()
  await page.getByRole('option', { name: 'Assets' }).click()
  await expect.poll(() => symbols(page)).toHaveLength(17)

  const sort = page.getByRole('combobox', { name: 'Sort' })
  await sort.click()
  const sheet = page.getByRole('dialog', { name: 'Sort' })
  await sheet.getByRole('radio', { name: 'Name' }).click()
  await sheet.getByRole('button', { name: 'Descending' }).click()
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  expect((await symbols(page))[0]).toBe('USDT')

  await sort.click()
  await sheet.getByRole('radio', { name: 'Name' }).click()
  await sheet.getByRole('button', { name: 'Descending' }).click()
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await expect.poll(async () => (await symbols(page))[0]).toBe('AVAX')

  await page.getByRole('checkbox', { name: 'Hide small balances' }).click()
  await expect.poll(async () => (await symbols(page)).includes('DOGE')).toBe(false)

  await page.reload()
  await openPortfolio(page)
  await expect.poll(async () => (await symbols(page))[0]).toBe('AVAX')
  expect(await symbols(page)).not.toContain('DOGE')
})

for (const path of ['/v3/user/profile/1', '/v3/me']) {
  test(`a portfolio without an answer to ${path} is neither empty nor an invitation`, async ({
    app,
  }) => {
    await app.fault({ path, http: 500, times: 0 })
    const page = await app.open({ signedInAs: 'trader@example.com' })
    await openPortfolio(page)
    await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible()
    await expect(
      page.getByText(/\$0\.00|connect an exchange/).filter({ visible: true }),
    ).toHaveCount(0)
    await app.call('DELETE', '/__sandbox/faults')
    await expect(page.getByText('$64,204.83').first()).toBeVisible()
  })
}

test('the tip about the graph waits until there is one', async ({ app }) => {
  await app.fault({ path: '/v3/pgraph/*', http: 500, times: 4 })
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openPortfolio(page)
  const tip = page.getByText('Check your aProfit')
  const again = button(page, 'Try Again')
  await expect(again).toBeVisible()
  // Longer than the tip takes to come.
  await page.waitForTimeout(1500)
  await expect(tip).toHaveCount(0)
  await tryAgain(again)
  await expect(tip).toBeVisible()
})

test('the offer of a widget waits for what the user has opened, and makes way for a link', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await page.evaluate('quillornDevice.set({ widgetCount: 0 })')
  await openPortfolio(page)
  const offer = button(page, 'Add widget')
  await button(page, 'Share').first().click()
  await expect(page.getByRole('dialog')).toBeVisible()
  // Longer than the offer takes to come.
  await page.waitForTimeout(2500)
  await expect(offer).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(offer).toBeVisible()
  await openScreen(page, 'Settings')
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible()
  await expect(offer).toBeHidden()
})
