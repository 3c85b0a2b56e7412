import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { button, heading, tab } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { linkTo, openScreen } from '../steps/followLink'

const invoice = (page: Page) => page.getByText('You have an invoice')
const report = (page: Page) => page.getByRole('dialog').getByText('Total Value')
const question = (page: Page) => page.getByRole('dialog', { name: 'Daily Report Settings' })
const campaign = (page: Page) => page.getByRole('button', { name: 'Quillorn Grand Prix' })
const invitation = (page: Page) => page.getByRole('button', { name: 'Connect your exchange' })
const everything = (page: Page) =>
  invoice(page).or(report(page)).or(campaign(page)).or(invitation(page))

const open = (app: App, more: Parameters<App['open']>[0] = {}) =>
  app.open({
    signedInAs: 'all-ears@example.com',
    hasPrompts: true,
    ...more,
    // The tour of the feed would hold whoever only passes there.
    stored: { TIMELINE_LP_DONE: true, ...more.stored },
  })
/** Known from the last start, as from this one. */
const setVersion = async (app: App, name: string) => {
  await app.call('POST', '/__sandbox/versions', { [`android_${name}`]: '9.0.0' })
  return { stored: { [`KEY_${name.toUpperCase()}_VERSION`]: '9.0.0' } }
}
const leave = (page: Page) => page.keyboard.press('Escape')
/** Long enough for the next prompt, were there one. */
const expectSilence = async (page: Page) => {
  await page.waitForTimeout(1500)
  await expect(everything(page)).toHaveCount(0)
}

test('everything is said once, in its turn', async ({ app }) => {
  const page = await open(app, await setVersion(app, 'recent'))
  const offer = page.getByRole('dialog', { name: 'Update Available' })
  await offer.getByRole('button', { name: 'Cancel' }).click()

  await expect(invoice(page)).toBeVisible()
  await leave(page)
  await expect(report(page)).toBeVisible()
  await leave(page)
  await question(page).getByRole('button', { name: 'No' }).click()
  await expect(campaign(page)).toBeVisible()
  expect((await app.requests('/v3/edit/prefs')).map(({ body }) => body)).toEqual([
    { portfolio_msg_enabled: false },
  ])
  // The next campaign doesn't slide into the sheet that closes.
  await page.getByRole('button', { name: 'Do not repeat this message' }).click()
  await expect(invitation(page)).toBeVisible()
  await button(page, 'Close').click()
  await expectSilence(page)

  // A tab is left and opened again: nothing comes anew. What remains comes with the next start.
  await page.getByRole('tab', { name: 'Timeline' }).click()
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  await expectSilence(page)
  await page.reload()
  await offer.getByRole('button', { name: 'Cancel' }).click()
  await invoice(page).waitFor()
  await page.getByRole('button', { name: 'Go to Invoices' }).click()
  await expect(heading(page, 'Invoices')).toBeVisible()
  await expectSilence(page)
})

test('who pays for a friend reads whose copying it is about', async ({ app }) => {
  const page = await open(app, { signedInAs: 'payer@example.com' })
  await changeData(page, '/payment/invoices?status=pending', invoices =>
    invoices.map((invoice: object) => ({ ...invoice, user_id: '2402', user_nickname: 'Friend' })),
  )
  await page.reload()
  await expect(invoice(page)).toBeVisible()
  await expect(page.getByText('It is for the Copy Trading of Friend.')).toBeVisible()
  await expect(page.getByText('has been stopped')).toHaveCount(0)
})

test('an app that is too old says nothing else, wherever it is opened', async ({ app }) => {
  const page = await open(app, {
    link: linkTo('CopyTrading'),
    ...(await setVersion(app, 'minimum')),
  })
  const required = page.getByText('Update Required')
  await expect(required).toBeVisible({ timeout: 15_000 })
  await openScreen(page, 'Settings')
  await button(page, 'Update').click()
  await expect(required).toBeVisible()
  await leave(page)
  await expect(required).toBeHidden()
  await expectSilence(page)
})

test('a tapped report comes first, also in the middle of everything else', async ({ app }) => {
  const page = await open(app)
  const tap = (id: string) =>
    app.push({ data: { kind: 'portfolio.gain', id, account_id: '3600' }, opened: true })
  await invoice(page).waitFor()
  await tap('r3600-1')
  await expect(page.getByText('-$1,180.20 (-1.83%)')).toBeVisible()
  await expect(invoice(page)).toHaveCount(0)
  await tap('r3600-0')
  await expect(page.getByText('$412.36 (0.65%)', { exact: true })).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(1)

  // Its question doesn't follow the user to another screen, nor does anything else.
  await openScreen(page, 'Settings')
  await expect(report(page)).toHaveCount(0)
  await expectSilence(page)
  await expect(question(page)).toHaveCount(0)
})

test('who is doing something else is not interrupted, and what fails holds nothing up', async ({
  app,
}) => {
  await app.fault({ path: '/v3/report/portfolio', http: 500, times: 0 })
  await app.fault({ path: '/v3/payment/invoices', delayMs: 4000 })
  const page = await open(app)
  await page.getByRole('button', { name: 'Edit' }).click()
  const order = page.getByRole('dialog')
  await expect(order).toBeVisible()
  await page.waitForTimeout(5000)
  await expect(everything(page)).toHaveCount(0)
  await leave(page)
  await invoice(page).waitFor()
  await leave(page)
  await campaign(page).click()
  await expect(tab(page, 'League')).toHaveAttribute('aria-selected', 'true')
  await expectSilence(page)
})
