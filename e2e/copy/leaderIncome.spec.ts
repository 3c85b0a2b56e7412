import type { Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { leaveAndReturn } from '../steps/leaveAndReturn'
import { returnLater } from '../steps/returnLater'

const openLeading = (page: Page) => openScreen(page, 'CopyTrading&type=copy_leading')

test('a leader follows the income to the payments, the wallet and the key', async ({ app }) => {
  const page = await app.open({ signedInAs: 'twin@example.com' })
  await openLeading(page)
  // The higher income first.
  const keys = page.getByRole('link', { name: /(North|South)Star/ })
  await expect(keys).toHaveText([/^NorthStar.*Copiers7\/10$/, /^SouthStar.*Copiers0\/10$/])

  const opening = page.waitForEvent('popup')
  await button(page, 'My Wallet').dblclick()
  const site = await opening
  await expect(site).toHaveURL(/\/en\/account\/wallet\?id=2101$/)
  await site.close()
  expect(await app.requests('/v3/refresh/token')).toHaveLength(1)

  const payments = '/v3/leader/payment/history/2101'
  await app.fault({ path: payments, http: 500, times: 0 })
  await button(page, 'Payment History').click()
  await expect(button(page, 'Try Again')).toBeVisible()
  await expect(page.getByText('No payment history.')).toBeHidden()
  await page.keyboard.press('Escape')

  await keys.first().click()
  await expect(button(page, 'Resign as Leader')).toBeVisible()
})

test('who stopped leading hears when they may begin again', async ({ app }) => {
  const page = await app.open({ signedInAs: 'blocked@example.com' })
  await openLeading(page)
  const wait = page.getByText('You can begin Copy Leading in 1 day.')
  await expect(wait).toHaveCount(1)
  await expect(button(page, 'Enroll as a Leader')).toBeHidden()
  await button(page, '+ Add Leader Profile').click()
  await expect(wait).toHaveCount(2)
  await returnLater(page, 31)
  await expect(button(page, 'Enroll as a Leader')).toBeVisible()

  const other = await app.open({ signedInAs: 'former@example.com' })
  await openLeading(other)
  await expect(other.getByText('$300.00')).toBeVisible()
  await button(other, 'Enroll as a Leader').click()
  await expect(other.getByRole('heading', { name: 'Enroll as a Leader' })).toBeVisible()
})

test('a leader who comes back to the app sees what has changed meanwhile', async ({ app }) => {
  const page = await app.open({ signedInAs: 'twin@example.com' })
  await openLeading(page)
  await expect(page.getByText('NorthStar')).toBeVisible()
  await callElsewhere(app, 'POST', '/v3/key/edit', { id: 'k2101-1', copy_lead_name: 'Polaris' })
  await leaveAndReturn(page)
  await expect(page.getByText('Polaris')).toBeVisible()
})
