/*
 * Connects keys that are typed into the form of an exchange, and follows them to success, to
 * refusal or to an answer that comes late. The small steps at the top build on each other: from
 * the list to the form, from an empty account to its first form, and on to a key whose answer is
 * held until the test releases it. What is typed as the access key decides how the service
 * replies, so `good-1` and `noip-1` lead to different ends. Between holding and releasing, the
 * tests move elsewhere in the app and check that the result neither gets lost nor disturbs what
 * the user is doing.
 */
import type { Page } from '@playwright/test'
import { button, heading, tab, textbox } from '../steps/find'
import { expect, leftBehind, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { selectedTab } from '../steps/tabBar'
import { tryAgain } from '../steps/tryAgain'

/** From the list, or the first choice in its place, to the form of an exchange. */
async function openForm(page: Page, exchange = 'Bybit') {
  // The name of the radio has to begin with the exchange, and whatever follows is left open. The
  // text goes into the pattern as it is, so it must not contain characters with a meaning there.
  await page.getByRole('radio', { name: new RegExp(`^${exchange}`) }).click()
  await button(page, 'Connect').click()
  await page.getByRole('radio', { name: /^Yes/ }).click()
  await button(page, 'Next').click()
}

/** The form of Bybit, for somebody who has no key yet. */
async function openFirstForm(app: App) {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await openScreen(page, 'ApiList')
  await openForm(page)
  return page
}

async function typeKey(page: Page, accessKey: string, secret = 'my-secret') {
  await textbox(page, 'API Key').fill(accessKey)
  await textbox(page, 'API Secret').fill(secret)
  const allowed = page.getByRole('checkbox')
  // Not every form has the checkbox, and one that is already ticked must be left alone, since
  // another click would clear it. Counting doesn't wait for anything, which works here because the
  // fields filled above show that the form is there.
  if ((await allowed.count()) > 0 && !(await allowed.isChecked())) await allowed.click()
  await button(page, 'Register').click()
}

/** A first key is on its way to the service, whose answer waits for `answer`. */
async function connectSlowly(app: App, accessKey: string) {
  const page = await openFirstForm(app)
  // The hold has to come before the key is typed, as `typeKey` ends by sending it.
  const answer = await holdAnswer(page, '/key')
  await typeKey(page, accessKey)
  // Returns once the request has been recorded, so callers can rely on the key being with the
  // service and just the answer missing.
  await expect.poll(() => app.requests('/v3/key')).toHaveLength(1)
  return { page, answer }
}

test('a typed key is checked and connected, and its secret stays nowhere', async ({ app }) => {
  const page = await openFirstForm(app)
  await expect(textbox(page, 'API Secret')).toHaveAttribute('type', 'password')
  // The blanks were copied with it.
  await typeKey(page, ' noi p-1', 'my-secret ')

  await expect(heading(page, 'Successfully connected API key!')).toBeVisible()
  // The blanks are gone, also the one inside: ' noi p-1' was sent as 'noip-1' and 'my-secret ' as
  // 'my-secret'. The single entry shows that the key was sent once.
  expect((await app.requests('/v3/key')).map(({ body }) => body)).toEqual([
    expect.objectContaining({ access_key: 'noip-1', secret_key: 'my-secret' }),
  ])
  const left = await leftBehind(page)
  expect(left).not.toContain('my-secret')
  expect(page.url()).not.toContain('my-secret')

  // The way back leads to the list, not to the filled form.
  await page.goBack()
  await expect(heading(page, 'Exchanges')).toBeVisible()
  await expect(page.getByText('Bybit').last()).toBeVisible()
  await expect(textbox(page, 'API Secret')).toHaveCount(0)

  // One that lacks nothing leads on to the portfolio by itself.
  await button(page, 'Connect an exchange').click()
  await openForm(page)
  // Unlike `noip-1`, which stops at a page with its result, `good-1` takes the user to the
  // portfolio. Later tests rely on this difference.
  await typeKey(page, 'good-1')
  await expect(page.getByText('The API key has been successfully connected!')).toBeVisible()
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()
})

test('a guest may look at the exchanges, and signs in to connect one', async ({ app }) => {
  const page = await app.open()
  await openScreen(page, 'ApiList')
  await button(page, 'Connect').click()
  await expect(page.getByText('Continue with').first()).toBeVisible()
  await expect(page.getByText('Do you have an account?')).toHaveCount(0)
})

test('exchanges that could not be loaded can be asked for again', async ({ app }) => {
  // Set before the app opens, so that no early load of the exchanges gets through. It has to last
  // until the reset below, after which trying again can succeed.
  await app.fault({ path: '/v3/exchanges', http: 500, times: 0 })
  const page = await app.open({ signedInAs: 'second@example.com' })
  await openScreen(page, 'ApiList')
  const again = button(page, 'Try Again')
  await expect(again).toBeVisible()
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(again)
  // The exchanges have arrived, and one of them is chosen from the start.
  await expect(page.getByRole('radio', { name: /^Binance/ })).toBeChecked()
})

test('each refusal says what to do, and a key that is not connected never counts as one', async ({
  app,
}) => {
  const page = await openFirstForm(app)

  await typeKey(page, 'invalid-1')
  await button(page, 'Try again').click()
  await expect(page.getByText('Please enter the correct API key to continue.')).toBeVisible()
  // The form keeps what was typed, so just the wrong part has to be corrected.
  await expect(textbox(page, 'API Secret')).toHaveValue('my-secret')

  await typeKey(page, 'refused-1')
  await expect(
    page.getByRole('heading', { name: 'The necessary API key permissions' }),
  ).toBeVisible()
  // This refusal is a page and not a dialog, and nothing on it may speak of success. Going back
  // leads to the form for the next key.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(heading(page, 'Successfully connected API key!')).toHaveCount(0)
  await page.goBack()

  // The exchange is slow: the key is registered unseen. That fails first, and then its answer is lost.
  await app.fault({ path: '/v3/key', method: 'POST', http: 500, times: 1 })
  await typeKey(page, 'slow-1')
  await button(page, 'Connect and wait').click()
  await expect(
    heading(page, 'An unexpected server error has occurred. Nothing was changed.'),
  ).toBeVisible()
  // So soon it would be the second of two taps.
  await page.waitForTimeout(500)
  await app.fault({ path: '/v3/key', method: 'POST', loseAnswer: true })
  await button(page, 'Connect and wait').click()
  // Although the answer was lost, the key counts as registered, and the user is told to wait
  // rather than shown an error.
  await expect(page.getByText('Updates will appear in a few moments.')).toBeVisible()
  expect(await app.requests('/v3/key')).toHaveLength(3)

  // The same key again is known, and the form comes back without it.
  await button(page, 'Connect an exchange').click()
  await openForm(page)
  await typeKey(page, 'slow-1')
  await button(page, 'Back').click()
  // Going back after a key that is already known gives an empty secret, whereas the refusal of
  // `invalid-1` kept it.
  await expect(textbox(page, 'API Secret')).toHaveValue('')
})

test('a new key counts although nothing newer can be read of its user', async ({ app }) => {
  const page = await openFirstForm(app)
  await typeKey(page, 'noip-1')
  // Just reading fails from here on. The method is named so that the key itself, which is sent by
  // POST, isn't struck by the fault.
  await app.fault({ path: '/v3/*', method: 'GET', http: 500, times: 0 })
  const toPortfolio = page.getByRole('link', { name: 'My Portfolio' })
  const answer = await holdAnswer(page, '/me')
  await toPortfolio.click()
  // The link is busy while the records are being asked for. What is released next is a failure,
  // and the portfolio must still open and speak of the key that is being connected.
  await expect(toPortfolio).toHaveAttribute('aria-busy', 'true')
  answer()
  await expect(page.getByText(/^Connecting to API key/)).toBeVisible()
})

test('whoever goes back while a key is being connected stays there, and hears of it', async ({
  app,
}) => {
  const { page, answer } = await connectSlowly(app, 'good-1')
  await page.goBack()
  // Typed before the answer is released, so that the form already holds something new when the
  // success arrives.
  await textbox(page, 'API Key').fill('next-one')
  answer()
  await expect(page.getByText('The API key has been successfully connected!')).toBeVisible()
  // A `good-1` would otherwise lead to the portfolio. Whoever has gone back stays in the form, and
  // their text isn't cleared.
  await expect(textbox(page, 'API Key')).toHaveValue('next-one')
})

test('whoever is on another tab while a key is being connected hears of it', async ({ app }) => {
  const { page, answer } = await connectSlowly(app, 'noip-1')
  await tab(page, 'Timeline').click()
  answer()
  await expect(page.getByText('The API key has been successfully connected!')).toBeVisible()
  // The message comes to the tab the user is on, and doesn't pull them back to the one where the
  // key was typed.
  await expect(selectedTab(page, 'Timeline')).toBeVisible()
})

test("whoever goes back and presses again is led to the key, which is nobody else's", async ({
  app,
}) => {
  const { page, answer } = await connectSlowly(app, 'good-1')
  await page.goBack()
  // The form still holds the same key, so this press joins the connection that is under way. A
  // single request is expected at the end, and this time the success does lead to the portfolio,
  // because the user asked for it again.
  await button(page, 'Register').click()
  await expect(page.getByText('Connecting to API key, please hold on a moment.')).toBeVisible()
  answer()
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()
  await expect(page.getByText('The API key has been successfully connected!')).toBeVisible()
  expect(await app.requests('/v3/key')).toHaveLength(1)
})

test('a form that was opened while another key is being connected stays as it is', async ({
  app,
}) => {
  const { page, answer } = await connectSlowly(app, 'noip-1')
  // Puts the form of another exchange on top of the connection that is still waiting. Its field
  // has another name, 'Access key'.
  await openScreen(page, 'ApiCreateContainer&exchange=upbit')
  await textbox(page, 'Access key').fill('next-one')
  const reloaded = page.waitForResponse('**/v3/me')
  answer()
  // The records are loaded again after the success. The check on the field would pass at once, so
  // the test waits for that load and a little longer, to give a wrong change the time to show.
  await reloaded
  await page.waitForTimeout(1000)
  await expect(textbox(page, 'Access key')).toHaveValue('next-one')
  // Beneath it lies what came of the first, and no form.
  await page.goBack()
  await expect(heading(page, 'Successfully connected API key!')).toBeVisible()
})

test('the secret of a key that was connected behind the form is gone from it', async ({ app }) => {
  const { page, answer } = await connectSlowly(app, 'good-1')
  await page.goBack()
  // Checked before the release as well, since a field that had been empty all along would prove
  // nothing about the clearing.
  await expect(textbox(page, 'API Secret')).toHaveValue('my-secret')
  answer()
  await expect(textbox(page, 'API Secret')).toHaveValue('')
})

test('Coinbase connects on its own page, also when the answer to that is lost', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await openScreen(page, 'ApiList')
  await app.fault({ path: '/v3/key', method: 'POST', loseAnswer: true })
  // The last step of `openForm` already opens the page of the exchange, so listening has to begin
  // before it.
  const opening = page.context().waitForEvent('page')
  await openForm(page, 'Coinbase')
  const exchange = await opening
  // Slows the next load of the user down, so that the message about connecting stays long enough
  // to be seen.
  await app.fault({ path: '/v3/me', delayMs: 1500 })
  await exchange.getByRole('button', { name: 'Allow as known' }).click()
  await expect(page.getByText('Connecting to API key, please hold on a moment.')).toBeVisible()
  await expect(heading(page, 'Exchanges')).toBeVisible()
  await expect(page.getByText('Coinbase').last()).toBeVisible()
})

test('where an exchange has no pages of its own, nothing leads to them', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await openScreen(page, 'ApiList')
  await page.getByRole('radio', { name: /^Coinone/ }).click()
  await button(page, 'Connect').click()
  // Other exchanges are asked about with a choice that includes 'Yes'. For Coinone it is the one
  // answer there is, as nothing could follow from having no account.
  await expect(page.getByRole('radio')).toHaveCount(1)
  await page.getByRole('radio', { name: /^Yes/ }).click()
  await button(page, 'Next').click()

  await expect(button(page, 'Register')).toBeVisible()
  await expect(page.getByText('Register here')).toHaveCount(0)
  // The guide opens in a window of its own, so the wait for it starts before the click. The
  // address must end in the general page on keys, with nothing about the exchange after it.
  const opening = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'See detailed guide' }).click()
  await expect(await opening).toHaveURL(/\/en\/api-keys$/)
})
