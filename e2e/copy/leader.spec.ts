import type { Page } from '@playwright/test'
import { expect, test, type App } from '../steps/fixtures'

const openLeader = (app: App, page: Page, id: string, name = '') =>
  app.follow(page, `qor://open?link=navigate_screen&route=CopyLeader&id=${id}&name=${name}`)

test('a leader who stopped, and one who fails to load, show no figures', async ({ app }) => {
  const page = await app.open({ signedInAs: 'fan@example.com' })
  await openLeader(app, page, 'k2121-1')
  await expect(page.getByText('The user has stopped Copy Leading.')).toBeVisible()

  await app.fault({ path: '/v3/copyleader/portfolio/k2123-1', http: 500, times: 0 })
  await openLeader(app, page, 'k2123-1')
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Start Copy Trading' })).toHaveCount(0)
})

test('who has an unpaid invoice is led to it in place of a new copy', async ({ app }) => {
  const page = await app.open({ signedInAs: 'unpaid@example.com' })
  await openLeader(app, page, 'k2123-1')
  await expect(page.getByText('All Time Profit')).toBeVisible()
  await expect.poll(() => app.requests('/v3/payment/invoices')).not.toHaveLength(0)
  await page.getByRole('button', { name: 'Start Copy Trading' }).first().click()
  await page.getByRole('button', { name: 'Pay Invoice' }).click()
  await expect(page.getByText('Total Payment Due')).toBeVisible()
})
