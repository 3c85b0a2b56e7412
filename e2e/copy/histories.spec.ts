import type { Page } from '@playwright/test'
import { format } from 'date-fns'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { jumpToEnd } from '../steps/jumpToEnd'
import { servedPages } from '../steps/servedPages'
import { openSomePostAs } from '../steps/somePost'

const rows = (page: Page) => page.getByText(/^(Buy|Sell|Deposit|Withdraw)$/).locator('visible=true')

type Order = { created_at: number }
const timeOf = ({ created_at }: Order) => format(created_at * 1000, 'MMM dd, yyyy HH:mm')

test('the orders of a copy bot go on to the first one, however many there are', async ({ app }) => {
  test.slow()
  const page = await app.open({ signedInAs: 'bots@example.com' })
  for (const [bot, key, count] of [
    ['b2301-3', 'Started today', 0],
    ['b2301-5', 'Makes good a loss of 120.5', 30],
    ['b2301-4', 'An hour late', 35],
    ['b2301-1', 'Invoice in 2 days', 3000],
  ] as const) {
    const orders = servedPages<Order>(page, `/copier/history/${bot}`)
    await openScreen(page, `CopierHistory&key_id=${bot}`)
    await expect(page.getByText(key, { exact: true })).toBeVisible()
    if (count === 0) {
      await expect(page.getByText('No data available.')).toBeVisible()
    } else {
      await expect(async () => {
        await jumpToEnd(rows(page).first())
        expect(orders.flat()).toHaveLength(count)
        const first = page.getByText(timeOf(orders.flat().at(-1)!)).last()
        await expect(first).toBeInViewport({ timeout: 1000 })
      }).toPass({ intervals: [20] })
    }
  }
})

test('a refused page of orders is told, and the rest comes with another try', async ({ app }) => {
  const path = '/copier/history/b2301-4'
  const page = await app.open({ signedInAs: 'bots@example.com' })
  const orders = servedPages<Order>(page, path)
  await openScreen(page, 'CopierHistory&key_id=b2301-4')
  await rows(page).first().waitFor()
  await app.fault({ path: `/v3${path}`, times: 0, envelope: { status: 5000, error: 'Not now' } })
  const refusal = page.getByRole('dialog').filter({ hasText: 'Not now' })
  await expect(async () => {
    await jumpToEnd(rows(page).first())
    await expect(refusal).toBeVisible({ timeout: 1000 })
  }).toPass()
  await refusal.getByRole('button', { name: 'Confirm' }).click()
  expect(orders.flat()).toHaveLength(30)
  await expect(rows(page).first()).toBeVisible()

  await app.call('POST', '/__sandbox/reset')
  await page.getByRole('link', { name: 'Try Again' }).click()
  await expect.poll(() => orders.flat()).toHaveLength(35)
})

test('orders stand under the name of their own key, whatever a link says', async ({ app }) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  for (const [screen, name] of [
    ['LeaderHistory&key_id=k2351-1', 'OrcaLeader'],
    ['CopierHistory&key_id=b2301-4', 'An hour late'],
  ] as const) {
    await openScreen(page, `${screen}&leader_name=AnyWords&key_name=AnyWords`)
    await rows(page).first().waitFor()
    await expect(page.getByText(name).filter({ visible: true })).toBeVisible()
    await expect(page.getByText('AnyWords')).toHaveCount(0)
  }
})

test('a copy that has ended opens in full, and only for the one who copied', async ({ app }) => {
  const page = await app.open({ signedInAs: ['ended@example.com', 'second@example.com'] })
  await openScreen(page, 'TradingHistory')
  await button(page, /Earnings/)
    .first()
    .click()
  await expect(page.getByRole('dialog').getByText('Current Balance')).toBeVisible()

  await openSomePostAs(app, page, '2')
  await openScreen(page, 'TradingHistory')
  await expect(page.getByText('No Copy Trading history.')).toBeVisible()
  await expect(page.getByText('Total Earnings:')).toBeHidden()
})
