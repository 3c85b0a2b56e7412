/*
 * Signs people in through other services. Google, Apple, Kakao and Facebook answer in a frame
 * inside the page, which choose presses; the exchanges answer in a tab of their own, which
 * answerAt opens, presses and sees closed. Known people land on their leaderboard, new ones have
 * to choose a nickname first. Failed attempts are counted through the page's error events and
 * checked against the requests, to show how far each one got.
 */
import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { eventsOf, expect, test, type App } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'
import { continueWith, expectLeaderboardOf, openLogin } from '../steps/login'
import { tabBar } from '../steps/tabBar'
import { tapTwice } from '../steps/tapTwice'
import { waitOut } from '../steps/waitOut'

/**
 * A frame locator accepts a single match, so a second frame left open or opened by mistake would
 * make this fail.
 */
const choose = (page: Page, choice: string) =>
  page.frameLocator('iframe').getByRole('button', { name: choice }).click()

/** A quick finger's second tap starts none of the methods that take the button's place. */
const openAll = (page: Page) =>
  tapTwice(page.getByRole('button', { name: 'Select a different method' }))

// Each row holds the name on the button, the person to choose, and the id of the account whose
// leaderboard must follow.
for (const [provider, person, id] of [
  ['Google', 'GoogleGuest', '10'],
  ['Apple', 'AppleGuest', '11'],
  ['Kakao', 'KakaoGuest', '12'],
  ['Facebook', 'FacebookGuest', '13'],
] as const) {
  test(`${provider} signs a known person in, and whoever turns back stays`, async ({ app }) => {
    const page = await openLogin(app)
    await openAll(page)
    for (const choice of ['Cancel', 'No token', 'Fail']) {
      await continueWith(page, provider)
      await choose(page, choice)
      // The frame has to be gone before the next round, or choose could press a button in the old
      // one.
      await expect(page.locator('iframe')).toHaveCount(0)
    }
    const failures = (await eventsOf(page)).filter(name => name.startsWith('(error)'))
    // Facebook doesn't tell that somebody turned back, only that there is no token.
    expect(failures).toEqual(
      Array(provider === 'Facebook' ? 2 : 1).fill('(error) login__sns_login_fail_get_token'),
    )
    // None of the three attempts got as far as asking the service to sign somebody in.
    expect((await app.requests()).filter(({ url }) => url.includes('/signin/'))).toEqual([])

    await continueWith(page, provider)
    await choose(page, person)
    await expectLeaderboardOf(app, page, id)
  })
}

const username = (page: Page) => page.getByRole('textbox', { name: 'Username' })
const save = (page: Page) => button(page, 'Save').click()

test('a new person chooses a nickname before anything else', async ({ app }) => {
  const page = await openLogin(app)
  // A double click must open one frame and not two, as choose would fail on a second.
  await page.getByRole('button', { name: 'Continue with Google' }).dblclick()
  await choose(page, 'New person')
  await username(page).fill('taken_name')
  // Escape must not leave the form, because a nickname has to be chosen; the steps below go on in
  // it.
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Referral Code (Optional)' }).click()
  const referral = page.getByRole('textbox', { name: 'Referral Code (Optional)' })
  await referral.fill('NOBODY')
  // The button is pressed again with NOBODY still typed. The code is checked all the same, and the
  // field can be filled below without another press.
  await page.getByRole('button', { name: 'Referral Code (Optional)' }).click()
  await save(page)
  await expect(page.getByText('Invalid referral code.')).toBeVisible()
  // The referral code is checked before the name is looked up, so a bad code costs no request for
  // the name.
  expect((await app.requests()).filter(({ url }) => url.includes('/username/'))).toEqual([])

  // LATE24 gets past the check that stopped NOBODY, so now the taken name is what stands in the
  // way.
  await referral.fill('LATE24')
  await save(page)
  await closeAlert(page, /Username already exists/)
  await username(page).fill('Fresh[Name]')
  // The name is part of the path, hence the star.
  await app.fault({ path: '/v3/username/*', http: 500 })
  await save(page)
  await closeAlert(page, 'Error Message')
  // No fault is left for this press. The same name goes through once the referral is changed, so
  // it is LATE24 that is refused here.
  await save(page)
  await closeAlert(page, 'Error Message')
  await expect(username(page)).toHaveValue('Fresh[Name]')

  await referral.fill(' FRIEND24 ')
  await referral.press('Enter')
  await expect(page.getByRole('heading', { name: 'Registration Completed' })).toBeVisible()
  await expect(page.getByRole('radio', { name: /Binance/ })).toBeChecked()
  await page.getByRole('link', { name: 'Later' }).click()
  await expect(tabBar(page)).toBeVisible()
  // Earlier presses may have sent edits too, so the last one is taken. ' FRIEND24 ' has lost its
  // spaces there, while the brackets in the name are kept.
  const [edit] = (await app.requests('/v3/edit')).slice(-1)
  expect(edit?.body).toEqual({ name: 'Fresh[Name]', promo_code: 'FRIEND24' })
})

test("a nickname that was saved without an answer is nobody else's", async ({ app }) => {
  const page = await openLogin(app)
  await continueWith(page, 'Google')
  await choose(page, 'New person')
  await username(page).fill('Fresh[Name]')
  await app.fault({ path: '/v3/edit', loseAnswer: true })
  // Whoever loses the answer can't look either, as a rule: the name is recognised at the next press.
  await page.route('**/v3/me', route => route.abort())
  // The clock is replaced before Save, so that the time limit which Save starts can be waited out
  // without the real time passing.
  await page.clock.install()
  await save(page)
  await waitOut(page, page.getByText('No answer came from Quillorn.'))
  await closeAlert(page, 'No answer came from Quillorn.')
  await page.unroute('**/v3/me')
  await save(page)
  await expect(page.getByRole('heading', { name: 'Registration Completed' })).toBeVisible()
  // A single edit shows that the second Save found the name already saved as this person's own and
  // didn't send it again.
  expect(await app.requests('/v3/edit')).toHaveLength(1)
})

/** Goes to the exchange's own page and answers there. */
async function answerAt(page: Page, exchange: string, answer: string) {
  // Both waits, for the new tab and for its closing, start before the click that causes them.
  // Otherwise a quick tab could be missed.
  const opened = page.context().waitForEvent('page')
  await continueWith(page, exchange)
  const tab = await opened
  const closed = tab.waitForEvent('close')
  await tab.getByRole('button', { name: answer }).click()
  await closed
}

/**
 * This looks once and doesn't wait, so it belongs after something that shows the attempt is over.
 */
const expectNobody = async (app: App) => expect(await app.requests('/v3/me')).toEqual([])

for (const [exchange, id] of [
  ['Binance', '14'],
  ['OKX', '15'],
  ['Coinbase', '16'],
] as const) {
  test(`${exchange} signs in by its own answer only`, async ({ app }) => {
    const page = await openLogin(app)
    await openAll(page)
    await answerAt(page, exchange, 'Deny')
    await answerAt(page, exchange, 'Wrong state')
    // The tab closes before the page has dealt with its answer, so the events are polled. Deny and
    // Wrong state leave one each, two in all.
    await expect
      .poll(async () => (await eventsOf(page)).filter(name => name.startsWith('(error)')))
      .toEqual(Array(2).fill('(error) login__sns_login_fail_get_token'))
    // This one is refused with an alert, unlike the two before it, and still nobody's data is
    // loaded.
    await answerAt(page, exchange, 'Used code')
    await closeAlert(page, 'Error Message')
    await expectNobody(app)

    await answerAt(page, exchange, 'Allow as known')
    await expectLeaderboardOf(app, page, id)
  })
}

test('somebody new who comes back to an app that has ended gets a nickname too', async ({
  app,
}) => {
  const page = await openLogin(app)
  // answerAt won't do here, because it waits for the tab to close. This tab stays open and goes on
  // as the app.
  const opened = page.context().waitForEvent('page')
  await continueWith(page, 'Binance')
  const tab = await opened
  // With the page that opened it gone, the tab has nobody to hand its answer to and has to finish
  // the registration itself.
  await page.close()
  await tab.getByRole('button', { name: 'Allow as new' }).click()
  await expect(tab.getByRole('heading', { name: 'Profile Settings' })).toBeVisible()
  await tab.keyboard.press('Escape')
  await username(tab).fill('NewFromBinance')
  await save(tab)
  await expect(tab.getByRole('heading', { name: 'Registration Completed' })).toBeVisible()
})

test('somebody new who has gone on to the e-mail form while an exchange is slow gets a nickname too', async ({
  app,
}) => {
  const page = await openLogin(app)
  // Held before the exchange is opened, so that its tab can close while the sign-in is still
  // unanswered.
  const answer = await holdAnswer(page, '/signin/binance')
  await answerAt(page, 'Binance', 'Allow as new')
  await expect(page.getByText('Signing in, please hold on a moment.')).toBeVisible()
  await continueWith(page, 'Email')
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible()
  // The answer comes in over the e-mail form and must still bring up the nickname.
  answer()
  await expect(username(page)).toBeVisible()
})
