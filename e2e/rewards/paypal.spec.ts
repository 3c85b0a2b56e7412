import type { Page } from '@playwright/test'
import { closeAlert, closeDialog } from '../steps/closeAlert'
import { button, textbox } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { leaveAndReturn } from '../steps/leaveAndReturn'
import { pressQuickly } from '../steps/quickKeys'
import { tapTwice } from '../steps/tapTwice'
import { tryAgain } from '../steps/tryAgain'

const authorize = '/v3/payment/authorize/paypal'
const check = '/v3/payment/check/paypal'
const amount = (page: Page) => textbox(page, /Specify the amount/)
const deposits = (page: Page) => page.getByText('+$250.00 USD')
const hasArrived = (page: Page, sums = '$250') =>
  expect(page.getByText(`${sums} is in the wallet.`)).toBeVisible()
const hasNotArrived = (page: Page, sums = '$250') =>
  expect(page.getByText(`${sums} hasn't arrived in the wallet yet.`)).toBeVisible()

async function openSheet(app: App, signedInAs: string | string[] = 'second@example.com') {
  const page = await app.open({ signedInAs })
  await openScreen(page, 'Wallet')
  await button(page, 'PayPal').click()
  return page
}

/** Types an amount and presses "Top-up"; PayPal's page opens beside the app. */
async function begin(page: Page, dollars = '250') {
  await amount(page).fill(dollars)
  const opening = page.waitForEvent('popup')
  await tapTwice(button(page, 'Top-up'), 400)
  return opening
}

const choose = async (site: Page, choice: 'Pay' | 'Cancel') => {
  await button(site, choice).click()
  await expect(site.getByText('You can go back to the app.')).toBeVisible()
}

test('what was paid is in the wallet, once, and a look back too early loses nothing', async ({
  app,
}) => {
  const page = await openSheet(app)
  const site = await begin(page)
  await leaveAndReturn(page)
  await hasNotArrived(page)
  await expect(amount(page)).toHaveValue('250')

  await choose(site, 'Pay')
  await leaveAndReturn(page)
  await hasArrived(page)
  await expect(amount(page)).toHaveCount(0)
  await expect(deposits(page)).toHaveCount(1)
  await expect(page.getByText('250', { exact: true }).first()).toBeVisible()
  expect(await app.requests(authorize)).toHaveLength(1)

  const checks = (await app.requests(check)).length
  await leaveAndReturn(page)
  await button(page, 'PayPal').click()
  await expect(amount(page)).toHaveValue('')
  expect(await app.requests(check)).toHaveLength(checks)
})

test('an amount is what was typed, however quickly and wherever in it', async ({ app }) => {
  const page = await openSheet(app)
  await amount(page).click()
  await pressQuickly(page, '1250')
  await expect(amount(page)).toHaveValue('1250')
  await pressQuickly(page, ['Home', 'Delete', '1', '0'])
  await expect(amount(page)).toHaveValue('10250')
  await amount(page).selectText()
  await pressQuickly(page, '40.5')
  await expect(amount(page)).toHaveValue('40.5')
})

test('of two open pages the first is paid, and a sum that was typed meanwhile stays', async ({
  app,
}) => {
  const page = await openSheet(app)
  const first = await begin(page, '50')
  await begin(page, '250')
  await amount(page).fill('300')
  await choose(first, 'Pay')
  await leaveAndReturn(page)
  await hasArrived(page, '$50')
  await hasNotArrived(page)
  await expect(amount(page)).toHaveValue('300')
})

test('who has paid and presses again pays no second time, not even when nobody can tell', async ({
  app,
}) => {
  const page = await openSheet(app)
  await choose(await begin(page), 'Pay')
  await app.fault({ path: check, http: 500 })
  await button(page, 'Top-up').click()
  const doubt = page.getByText(/An earlier payment couldn't be checked/)
  await expect(doubt).toBeVisible()
  // The app has gone on asking by itself.
  await hasArrived(page)
  await expect(doubt).toHaveCount(0)
  await expect(deposits(page)).toHaveCount(1)
  await expect(amount(page)).toHaveCount(0)
  expect(await app.requests(authorize)).toHaveLength(1)
})

test('a press waits 15 seconds at most for a service that says nothing', async ({ app }) => {
  const page = await openSheet(app)
  await page.clock.install()
  await begin(page)
  await page.route(`**${check}`, () => {})
  const hanging = page.waitForRequest(`**${check}`)
  await leaveAndReturn(page)
  await hanging
  await button(page, 'Top-up').click()
  await page.clock.runFor(15_000)
  await expect(page.getByText(/An earlier payment couldn't be checked/)).toBeVisible({
    timeout: 5000,
  })
})

test('an answer from before the payment leads to no second one', async ({ app }) => {
  const page = await openSheet(app)
  const site = await begin(page)
  const letThrough = await holdAnswer(page, '/payment/check/paypal')
  const early = page.waitForRequest(/check\/paypal/)
  await leaveAndReturn(page)
  await early
  await choose(site, 'Pay')
  await button(page, 'Top-up').click()
  letThrough()
  await hasArrived(page)
  expect(await app.requests(authorize)).toHaveLength(1)
})

test('who goes back to an earlier page is sent to no new one', async ({ app }) => {
  const page = await openSheet(app)
  const site = await begin(page)
  const letThrough = await holdAnswer(page, '/payment/authorize/paypal')
  const another = page.waitForRequest(/authorize\/paypal/)
  await button(page, 'Top-up').click()
  await another
  await choose(site, 'Pay')
  await leaveAndReturn(page)
  letThrough()
  await hasArrived(page)
  await expect(amount(page)).toHaveCount(0)
  expect(page.context().pages()).toEqual([page, site])
})

test('a refusal after silence proves nothing: the user looks, and decides', async ({ app }) => {
  const page = await openSheet(app)
  const site = await begin(page)
  await app.fault({ path: check, drop: true })
  await leaveAndReturn(page)
  const doubt = /^\$250 may already have been paid/
  await expect(page.getByText(doubt)).toBeVisible()

  await button(page, 'Top-up').click()
  await closeDialog(page, doubt, 'Wallet')
  await expect(amount(page)).toHaveCount(0)
  await button(page, 'PayPal').click()
  await button(page, 'Top-up').click()
  const opening = page.waitForEvent('popup')
  await button(page, 'Pay again').click()
  await choose(await opening, 'Pay')
  await choose(site, 'Pay')
  await leaveAndReturn(page)
  await hasArrived(page, '$250 + $250')
  await expect(deposits(page)).toHaveCount(2)
})

test('a payment that the service never answers for holds nobody up, and is looked for first', async ({
  app,
}) => {
  const page = await openSheet(app)
  await page.clock.install()
  await choose(await begin(page), 'Pay')
  // It is booked all the same.
  await app.fault({ path: check, loseAnswer: true, times: 0 })
  await leaveAndReturn(page)
  await button(page, 'Top-up').click()
  await closeAlert(page, /An earlier payment couldn't be checked/)
  await expect(deposits(page)).toHaveCount(0)

  await page.clock.setSystemTime(Date.now() + 6 * 60_000)
  await button(page, 'Top-up').click()
  await closeDialog(page, /A finished payment may still be missing there/, 'Wallet')
  await expect(deposits(page)).toHaveCount(1)
  await button(page, 'PayPal').click()
  // The question waits for no check that hangs.
  await page.route(`**${check}`, () => {})
  const hanging = page.waitForRequest(`**${check}`)
  await leaveAndReturn(page)
  await hanging
  await button(page, 'Top-up').click()
  await expect(button(page, 'Pay again')).toBeVisible()
  const opening = page.waitForEvent('popup')
  await button(page, 'Pay again').click()
  await opening

  // Who has waited for a day may have paid all the same, and is asked once about each payment.
  await page.clock.setSystemTime(Date.now() + 25 * 60 * 60_000)
  await amount(page).fill('40')
  await button(page, 'Top-up').click()
  await expect(
    page.getByRole('dialog').getByText(/^\$250 may already have been paid/),
  ).toBeVisible()
  const last = page.waitForEvent('popup')
  await button(page, 'Pay again').click()
  await last
})

test('who looks at another app while the page is being prepared is told that there is none', async ({
  app,
}) => {
  const page = await openSheet(app)
  const letThrough = await holdAnswer(page, '/payment/authorize/paypal')
  const prepare = async () => {
    const asked = page.waitForRequest(/authorize\/paypal/)
    await button(page, 'Top-up').click()
    await asked
    await leaveAndReturn(page)
  }
  await amount(page).fill('250')
  await prepare()
  letThrough()
  await closeAlert(page, "PayPal's page couldn't be opened. Nothing was paid.")

  const site = await begin(page)
  await app.fault({ path: authorize, delayMs: 2000 })
  await prepare()
  // What they have seen may be the earlier page.
  await closeAlert(page, /^No new PayPal page was opened/)
  await expect(amount(page)).toHaveValue('250')
  expect(page.context().pages()).toEqual([page, site])
})

test('a wallet that fails to load after a payment shows nothing from before it', async ({
  app,
}) => {
  const page = await openSheet(app)
  const site = await begin(page)
  const wallet = /\/(user\/wallets|payment\/transactions)$/
  await page.route(wallet, route => route.fulfill({ status: 500 }))
  await choose(site, 'Pay')
  await leaveAndReturn(page)
  await hasArrived(page)
  await expect(page.getByText('Balance', { exact: true })).toHaveCount(0)
  await expect(button(page, 'Try Again')).toBeVisible()

  await button(page, 'PayPal').click()
  await amount(page).fill('250')
  await button(page, 'Top-up').click()
  await closeDialog(page, '$250 is in the wallet.', 'Wallet')
  await expect(amount(page)).toHaveCount(0)
  expect(await app.requests(authorize)).toHaveLength(1)

  await page.unroute(wallet)
  await tryAgain(button(page, 'Try Again'))
  await expect(deposits(page)).toHaveCount(1)
  await button(page, 'PayPal').click()
  await begin(page)
})

test('nobody is asked any more about a payment that has arrived', async ({ app }) => {
  const page = await openSheet(app)
  const site = await begin(page)
  await app.fault({ path: check, drop: true })
  await leaveAndReturn(page)
  const doubt = page.getByText(/^\$250 may already have been paid/)
  await expect(doubt).toBeVisible()
  await amount(page).fill('300')
  await button(page, 'Top-up').click()
  await expect(button(page, 'Pay again')).toBeVisible()

  await choose(site, 'Pay')
  await leaveAndReturn(page)
  await hasArrived(page)
  await expect(doubt).toHaveCount(0)
  await expect(amount(page)).toHaveValue('300')
})

test('after a cancelled payment another one begins', async ({ app }) => {
  const page = await openSheet(app)
  await choose(await begin(page), 'Cancel')
  await choose(await begin(page, '40.5'), 'Pay')
  await leaveAndReturn(page)
  await expect(page.getByText('+$40.50 USD')).toHaveCount(1)
  expect((await app.requests(authorize)).map(({ body }) => body)).toEqual([
    { amount: '250' },
    { amount: '40.5' },
  ])
})

test('who paid while the app was ended hears of it at the next start, and nobody else does', async ({
  app,
}) => {
  const page = await openSheet(app, ['second@example.com', 'trader@example.com'])
  const site = await begin(page)
  await app.follow(page, 'qor://open?link=profileMine&id=1')
  await choose(site, 'Pay')
  await page.reload()
  await openScreen(page, 'Wallet')
  await expect(page.getByText('+$1,374.20 USDT')).toBeVisible()
  expect(await app.requests(check)).toEqual([])

  await app.follow(page, 'qor://open?link=profileMine&id=2')
  await hasArrived(page)
  await page.reload()
  await openScreen(page, 'Wallet')
  await expect(deposits(page)).toHaveCount(1)
  expect(await app.requests(check)).toHaveLength(1)
})

test('a sheet that was closed meanwhile doesn’t ask for what has been paid', async ({ app }) => {
  const page = await openSheet(app)
  await app.fault({ path: authorize, loseAnswer: true })
  await amount(page).fill('250')
  await button(page, 'Top-up').click()
  await closeAlert(page, "PayPal's page couldn't be opened. Nothing was paid.")

  const site = await begin(page)
  await button(page, 'Cancel').click()
  await choose(site, 'Pay')
  await leaveAndReturn(page)
  await hasArrived(page)
  await expect(deposits(page)).toHaveCount(1)
  await button(page, 'PayPal').click()
  await expect(amount(page)).toHaveValue('')
})

test('only an amount is sent, and a refusal is told in the words of the service', async ({
  app,
}) => {
  const page = await openSheet(app)
  for (const typed of ['0x10', '1e3', '-5', '1.234', '1,000']) {
    await amount(page).fill(typed)
    await button(page, 'Top-up').click()
    await closeAlert(page, 'Enter correct amount')
  }
  expect(await app.requests(authorize)).toEqual([])
  await amount(page).fill('10001')
  await button(page, 'Top-up').click()
  await closeAlert(page, 'PayPal: At most $10000 can be paid at once.')
  await expect(amount(page)).toHaveValue('10001')
})

test('on a small phone the sheet goes up to tell how a payment stands', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com', width: 320, height: 620 })
  await openScreen(page, 'Wallet')
  await button(page, 'PayPal').click()
  await begin(page)
  await leaveAndReturn(page)
  const line = page.getByText("$250 hasn't arrived in the wallet yet.")
  await expect(line).toBeInViewport({ ratio: 1 })
  await button(page, 'Cancel').click()
  await expect(line).toHaveCount(0)
  await button(page, 'PayPal').click()
  await expect(line).toBeInViewport({ ratio: 1 })
})
