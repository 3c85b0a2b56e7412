/*
 * Connects a Binance key through the page that the exchange opens in a window of its own.
 * `connect` walks the whole way up to the choice made there, and the tests vary that choice, the
 * faults set beforehand and what happens while the result is pending. They then compare what the
 * screen says with the number of codes sent to `/v3/key/oauth`.
 */
import type { Page } from '@playwright/test'
import { button, heading } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { openSomePostAs } from '../steps/somePost'
import { selectedTab } from '../steps/tabBar'

/** To the exchange's own page, which a browser opens beside the app, and back. */
async function connect(app: App, choice = 'Allow as new', prepare = async (_page: Page) => {}) {
  // The first account is the one that begins the key. The second is there to switch to: the last
  // test opens a post as user '1' while the key is still being connected.
  const page = await app.open({ signedInAs: ['second@example.com', 'trader@example.com'] })
  await openScreen(page, 'ApiCreateSelect&exchange=binance')
  await page.getByRole('radio', { name: /^Yes/ }).click()
  await button(page, 'Next').click()
  // Listening starts before the click, or a window that opens quickly would be missed.
  const opened = page.waitForEvent('popup')
  await button(page, 'Binance Fast API').click()
  // Runs after the exchange's window was asked for and before the choice in it, so whatever has to
  // wait for or hold a later answer is in place in time.
  await prepare(page)
  await (await opened).getByText(choice, { exact: true }).click()
  return page
}

test('a key that the exchange makes itself is connected once, and leads to the keys', async ({
  app,
}) => {
  const page = await connect(app)
  await expect(page.getByText('Successfully connected to Binance Fast API')).toBeVisible()
  // A tab that is left and chosen again sends no code a second time.
  await page.getByRole('tab', { name: 'Enter manually' }).click()
  await page.getByRole('tab', { name: 'Continue with Binance' }).click()
  await expect(button(page, 'Binance Fast API')).toBeVisible()
  expect(await app.requests('/v3/key/oauth')).toHaveLength(1)
  // Whoever goes back isn't asked again whether they have an account there.
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Continue with Binance' })).toHaveCount(0)
  await expect(page.getByText('Do you have an account?')).toHaveCount(0)
})

test('a lost answer to the code is no failure when the key is there', async ({ app }) => {
  // The fault must be set first, because `connect` returns after the choice has been made and the
  // code may be on its way by then.
  await app.fault({ path: '/v3/key/oauth', loseAnswer: true })
  const page = await connect(app)
  await button(page, 'Go to Portfolio').click()
  await expect(heading(page, 'Exchanges')).toBeVisible()
  await expect(page.getByText('Binance').filter({ visible: true }).first()).toBeVisible()
  // Still one request: the key was found to be there without sending the code again.
  expect(await app.requests('/v3/key/oauth')).toHaveLength(1)
})

test('whoever leaves before the result is shown hears of the key all the same', async ({ app }) => {
  let answered: Promise<unknown> | undefined
  const page = await connect(app, 'Allow as new', async page => {
    // Kept in a variable and not awaited here. The response follows from the choice, which
    // `connect` makes after this function has ended, so waiting for it here would never finish.
    answered = page.waitForResponse('**/v3/key/oauth')
  })
  // The key has been answered for before the screen is left, so the message must reach the user on
  // the invoices.
  await answered
  await openScreen(page, 'InvoiceList')
  await expect(
    page.getByText('Binance: The API key has been successfully connected!'),
  ).toBeVisible()
})

test('a refusal says why, and whoever turns back at the exchange can try again', async ({
  app,
}) => {
  const page = await connect(app, 'Without KYC')
  await expect(page.getByText('No KYC')).toBeVisible()
  await button(page, 'Try again').click()
  await expect(button(page, 'Binance Fast API')).toBeVisible()
})

test('a key that was begun as one account never lands in another', async ({ app }) => {
  // Does nothing until `prepare` puts the real release in its place, as there is no page to hold
  // an answer on before `connect` has opened one.
  let answer = () => {}
  const page = await connect(app, 'Allow as new', async page => {
    answer = await holdAnswer(page, '/me')
  })
  await expect(page.getByText('Connecting to Binance Fast API')).toBeVisible()
  await openSomePostAs(app, page, '1')
  // The answer to `/me` is released after the switch to user '1'. The connection then goes on
  // under another account, and must end without having sent its code at all.
  answer()
  await page.keyboard.press('Escape')
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  expect(await app.requests('/v3/key/oauth')).toEqual([])
})
