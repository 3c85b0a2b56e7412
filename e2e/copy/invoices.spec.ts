import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, leftBehind, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { leaveAndReturn } from '../steps/leaveAndReturn'
import { selectedTab } from '../steps/tabBar'
import { tryAgain } from '../steps/tryAgain'

const tokenCall = '/v3/refresh/token'
const webSite = (page: Page) => page.getByRole('link', { name: 'Quillorn website' })

test('a debt is paid on the web site, and the stopped bot can go on', async ({ app }) => {
  const page = await app.open({ signedInAs: 'owing@example.com' })
  await app.follow(page, 'qor://open?link=copy_bot&id=b2302-1')
  await button(page, 'Pay Invoice').click()
  await expect(page.getByText('Unpaid Invoices (2)')).toBeVisible()
  await expect(button(page, /^Partially Paid \$54.00/)).toBeVisible()

  await app.fault({ path: tokenCall, loseAnswer: true })
  await webSite(page).click()
  await closeAlert(page, 'Quillorn can’t be reached')
  expect(page.context().pages()).toHaveLength(1)

  const opening = page.waitForEvent('popup')
  await webSite(page).dblclick()
  const site = await opening
  await site.getByRole('button', { name: 'Pay all' }).click()
  await expect(site.getByText('Everything is paid.')).toBeVisible()
  expect(await app.requests(tokenCall)).toHaveLength(2)
  expect(page.context().pages()).toHaveLength(2)
  expect(await leftBehind(page)).not.toContain('refresh-')

  await site.close()
  await expect(page.getByText(/^Unpaid Invoice/)).toHaveCount(0)
  await expect(button(page, /^Paid \$84.00/)).toBeVisible()
  await page.keyboard.press('Escape')
  await button(page, 'Resume').click()
  const agree = () => button(page, 'Agree and Start Copying').click()
  await agree()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()
  await agree()
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()
  await app.follow(page, 'qor://open?link=copy_bot&id=b2302-1')
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()
})

test('what was paid on a computer shows when the user is back', async ({ app }) => {
  const [phone, computer] = [
    await app.open({ signedInAs: 'unpaid@example.com' }),
    await app.open({ signedInAs: 'unpaid@example.com' }),
  ]
  await openScreen(phone, 'InvoiceList')
  await expect(phone.getByText('Unpaid Invoice (1)')).toBeVisible()
  await openScreen(computer, 'InvoiceList')
  const opening = computer.waitForEvent('popup')
  await webSite(computer).click()
  await (await opening).getByRole('button', { name: 'Pay all' }).click()
  await expect((await opening).getByText('Everything is paid.')).toBeVisible()
  await leaveAndReturn(phone)
  await expect(phone.getByText(/^Unpaid Invoice/)).toHaveCount(0)
  await expect(phone.getByText('Invoice History')).toBeVisible()
})

test('whoever is led to the list that is open sees the invoice that has come meanwhile', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'unpaid@example.com' })
  const lists = '/payment/invoices*'
  await changeData(page, lists, () => [])
  await openScreen(page, 'InvoiceList')
  await expect(page.getByText('No Invoices')).toBeVisible()
  await page.unroute(`**/v3${lists}`)
  await openScreen(page, 'InvoiceList')
  await expect(page.getByText('Unpaid Invoice (1)')).toBeVisible()
})

test('a refused token is told, and the page opens for the user to sign in there', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'unpaid@example.com' })
  await openScreen(page, 'InvoiceList')
  await app.fault({ path: tokenCall, envelope: { status: 5000, error: 'No token today.' } })
  const opening = page.waitForEvent('popup')
  await webSite(page).click()
  const site = await opening
  await expect(site).toHaveURL(/middleware\/account\/invoice\/$/)
  await closeAlert(page, 'No token today.')
})

test('without the unpaid invoices no total is told, and without any list nobody owes nothing', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'payer@example.com' })
  const unpaid = /payment\/invoices\?status=pending$/
  await page.route(unpaid, route => route.fulfill({ status: 500 }))
  await openScreen(page, 'InvoiceList')
  await expect(button(page, /^Paid \$93.00/)).toBeVisible()
  await expect(button(page, 'Try Again')).toBeVisible()
  await expect(page.getByText('Total Payment Due')).toBeHidden()
  await page.unroute(unpaid)
  await tryAgain(button(page, 'Try Again'))
  // Their own dues stand first, whoever is first in the list.
  const dues = page.getByText(/^(My invoices|A_Friend_Who_Never_Pays\[\]'s Invoices)$/)
  await expect(dues).toHaveText(['My invoices', "A_Friend_Who_Never_Pays[]'s Invoices"])
  await expect(page.getByText('$166.50')).toBeVisible()

  const other = await app.open({ signedInAs: 'second@example.com' })
  await app.fault({ path: '/v3/payment/invoices', http: 500, times: 0 })
  await openScreen(other, 'InvoiceList')
  await expect(button(other, 'Try Again')).toHaveCount(1)
  await expect(other.getByText('No Invoices')).toBeHidden()
})

test('an invoice tells how it comes about, and one that is refused no zeros', async ({ app }) => {
  const page = await app.open({ signedInAs: 'payer@example.com' })
  await openScreen(page, 'InvoiceList')
  await button(page, /^Paid \$67.50/).click()
  await expect(page.getByText('Referral')).toBeVisible()
  await expect(page.getByText('30%', { exact: true })).toBeVisible()
  await expect(page.getByText('27%', { exact: true })).toBeVisible()

  // Somebody else's.
  await openScreen(page, 'Invoice&id=INV-44846810')
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await expect(button(page, 'Try Again')).toBeVisible()
  await expect(page.getByText('Amount Due')).toBeHidden()
})

test("a message for another account opens that one's invoices, and leaves none of the others", async ({
  app,
}) => {
  const page = await app.open({ signedInAs: ['payer@example.com', 'second@example.com'] })
  await openScreen(page, 'InvoiceList')
  await expect(page.getByText('$166.50')).toBeVisible()
  const letThrough = await holdAnswer(page, '/payment/invoices*')
  await app.push({ data: { kind: 'invoice.new', account_id: '2' }, opened: true })
  await expect(page.getByText('$166.50')).toHaveCount(0)
  letThrough()
  await expect(page.getByText('No Invoices')).toBeVisible()
})
