import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { tapTwice } from '../steps/tapTwice'
import { touchBreak } from '../steps/touchBreak'

const openTab = (page: Page) => page.getByRole('tab', { name: 'Account' }).click()
const all = (page: Page, count: number) =>
  page.getByRole('button', { name: `You have ${count} important alerts!` })
const sheet = (page: Page) => page.getByRole('dialog')

test('important alerts are listed with what to do, and those that are put aside stay away', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'troubles@example.com' })
  // A link closes what the leaderboard has to say of the invoice.
  const openByLink = () => openScreen(page, 'Account')
  // The tab bar says so before anybody looks.
  await expect(page.getByRole('tab', { name: 'Important Alerts' })).toBeVisible()
  await openByLink()

  await all(page, 7).click()
  const ignore = sheet(page).getByRole('link', { name: 'Remove from Important Alerts' })
  await expect(ignore).toHaveCount(4)
  for (const left of [3, 2, 1, 0]) {
    // A quick finger's second tap puts nothing else aside.
    await tapTwice(ignore.first())
    await expect(ignore).toHaveCount(left)
  }
  await page.keyboard.press('Escape')
  await page.reload()
  await openByLink()
  await expect(all(page, 3)).toBeVisible()

  await all(page, 3).click()
  await sheet(page).getByRole('button', { name: 'See invoice' }).click()
  await expect(page.getByText('Unpaid Invoice (1)')).toBeVisible()
})

test('a single alert says what it is about, and leads there', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openTab(page)
  await expect(page.getByText('API keys must be updated to PRO IP.')).toBeVisible()
  await button(page, 'Update').click()
  await expect(page.getByRole('heading', { name: 'Exchange' }).first()).toBeVisible()
})

test('a finger on its way to the menu opens nothing that has just come there', async ({ app }) => {
  const page = await app.open({ signedInAs: 'unpaid@example.com' })
  const answer = await holdAnswer(page, '/payment/invoices*')
  await page.reload()
  await openTab(page)
  await page.getByRole('button', { name: 'Exchanges' }).click({ trial: true })
  const paused = touchBreak(page)
  answer()
  await paused
  await expect(page.getByText(/an unpaid invoice!/)).toBeVisible()
})

test('the menu stays where it is on a day without a report', async ({ app }) => {
  await app.fault({ path: '/v3/report/portfolio', envelope: { status: 5024 }, times: 0 })
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const answer = await holdAnswer(page, '/report/portfolio*')
  await page.reload()
  await openTab(page)
  await expect(page.getByText('API keys must be updated to PRO IP.')).toBeVisible()
  const top = async () => (await page.getByRole('button', { name: 'Exchanges' }).boundingBox())?.y
  const before = await top()
  const answered = page.waitForResponse('**/v3/report/portfolio*')
  answer()
  await answered
  await page.waitForTimeout(500)
  expect(await top()).toBe(before)
})

test('the menu comes together with the report above it', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await app.fault({ path: '/v3/report/portfolio', delayMs: 500, times: 0 })
  await page.reload()
  await openTab(page)
  const places = page.evaluate(async () => {
    const found = new Set<number>()
    const end = performance.now() + 3000
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame)
      const menu = [...document.querySelectorAll('h2')].find(
        ({ textContent }) => textContent === 'Quick Menu',
      )
      if (menu?.checkVisibility()) found.add(menu.getBoundingClientRect().top)
    }
    return found.size
  })
  await expect(page.getByRole('button', { name: 'See more' })).toBeVisible()
  expect(await places).toBe(1)
})

test('nobody is asked for an exchange or a picture before their record is there', async ({
  app,
}) => {
  await app.fault({ path: '/v3/me', http: 500, times: 0 })
  const page = await app.open({ signedInAs: 'first-days@example.com' })
  const invitation = page.getByText('Connect an exchange').filter({ visible: true })
  const setUp = page.getByRole('link', { name: 'set up your account.' })
  await openTab(page)
  await expect(page.getByText('Privacy Settings')).toBeVisible()
  await page.waitForTimeout(3000)
  await expect(invitation).toHaveCount(0)
  await expect(setUp).toHaveCount(0)
  await expect(page.getByText('Manual', { exact: true })).toHaveCount(0)

  await app.call('POST', '/__sandbox/reset')
  await expect(invitation.first()).toBeVisible({ timeout: 15_000 })
  await expect(page.getByText('Manual', { exact: true })).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(setUp).toHaveCount(0)
})
