/*
 * Drives the log-in with mailed codes in a real browser, from typing an address to the leaderboard
 * or to the first password of a new account. A test enters an address, reads the code out of the
 * sandbox's mailbox with codeFor, types it and presses Continue. What happened is then checked
 * twice: by what the page shows, and by app.requests, which lists what reached the service.
 * Faults, aborted routes and held answers act on a later request, so they are set up before the
 * press that they are meant for.
 */
import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { button, textbox } from '../steps/find'
import { expect, leftBehind, test } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'
import { enterEmail, expectLeaderboardOf, openLogin } from '../steps/login'
import { codeFor } from '../steps/mail'
import { userOf } from '../steps/userOf'

const field = (page: Page) => textbox(page, 'Code')
const goOn = (page: Page) => button(page, 'Continue').click()
const refusal = 'Please ensure you have entered a valid verification code.'

test('a mailed code signs in, after an empty, a wrong and a lost one', async ({ app }) => {
  const page = await openLogin(app)
  await enterEmail(page, 'code@example.com')
  const code = await codeFor(app, 'code@example.com')
  // The pattern takes 170 to 189 seconds, so the countdown may have run for a while before it is
  // looked at: 171 passes, 169 doesn't.
  await expect(page.getByText(/Resend in 1[78]\d seconds/)).toBeVisible()
  await goOn(page)
  await closeAlert(page, 'Please enter the verification code.')
  // The empty field is caught by the page itself, so the alert comes without a sign-in request.
  expect(await app.requests('/v3/signin/email')).toEqual([])

  // A wrong code is told in place only, and may be sent again as it is.
  await field(page).fill(code.toLowerCase())
  // Lower case makes a wrong code as long as the mailed one has a capital letter and the service
  // minds the difference.
  await goOn(page)
  await expect(page.getByText(refusal)).toBeVisible()
  await goOn(page)
  // The refusal from the first press may still be standing, so it can't show that the second one
  // did anything. The count of two requests does.
  await expect.poll(() => app.requests('/v3/signin/email')).toHaveLength(2)
  await expect(page.getByRole('dialog')).toBeHidden()

  await field(page).fill(code)
  await expect(page.getByText(refusal)).toBeHidden()
  // The request is aborted before it reaches the service, so the code isn't used up. With times: 1
  // the route is gone afterwards, and Enter below sends the same code for real.
  await page.route('**/v3/signin/email', route => route.abort(), { times: 1 })
  await goOn(page)
  await closeAlert(page, 'Quillorn can’t be reached')
  await expect(field(page)).toHaveValue(code)
  await field(page).press('Enter')

  await expectLeaderboardOf(app, page, '6')
  // The newest request for the user carries the token of this sign-in. A missing header has to
  // fail on the next line, or the search for secrets would be looking for nothing.
  const token = (await app.requests('/v3/me')).at(-1)?.headers['access-token'] ?? ''
  expect(token).not.toBe('')
  const kept = await leftBehind(page)
  for (const secret of [code, token]) expect(kept).not.toContain(secret)
  // One mail was asked for in the whole test: the refused and the lost attempts all went on with
  // the same code.
  expect(await app.requests('/v3/signin/code')).toHaveLength(1)
})

test('an expired and a used code are refused in the words of the service', async ({ app }) => {
  const page = await openLogin(app)
  // These addresses are offered another way in first, so the code has to be chosen. The code is
  // typed but not sent, which leaves room to do something before Continue.
  const askForCode = async (email: string) => {
    await enterEmail(page, email)
    const instead = page.getByRole('button', { name: 'Sign in with a code instead' })
    await instead.click()
    await field(page).fill(await codeFor(app, email))
  }
  await askForCode('late@example.com')
  await goOn(page)
  await closeAlert(page, 'Error Message')
  await expect(page.getByText(refusal)).toBeVisible()

  // Three presses of Escape lead back from the code, because askForCode starts by entering an
  // address.
  for (let steps = 3; steps > 0; steps -= 1) await page.keyboard.press('Escape')
  const email = 'second@example.com'
  await askForCode(email)
  // The code is spent by a direct call, so the page's own attempt with it is the second use.
  await app.call('POST', '/v3/signin/email', { email, code: await codeFor(app, email) })
  await goOn(page)
  await closeAlert(page, 'Error Message')
  expect(await app.requests('/v3/me')).toEqual([])
})

test('a code that was used up without an answer is followed by another one at once', async ({
  app,
}) => {
  const email = 'unheard@example.com'
  const page = await openLogin(app)
  await enterEmail(page, email)
  await page.getByRole('textbox', { name: 'Username' }).fill('Unheard')
  await goOn(page)
  await field(page).fill(await codeFor(app, email))
  // The service does handle this request and uses up the code; it is the answer that gets lost.
  // That is why the next Continue, with the same code, is refused.
  await app.fault({ path: '/v3/signin/email', loseAnswer: true })
  await goOn(page)
  await closeAlert(page, 'Quillorn can’t be reached')
  await expect(page.getByText(/Resend in/)).toBeVisible()
  await goOn(page)
  await closeAlert(page, 'Error Message')
  await page.getByRole('link', { name: 'Resend' }).click()
  // codeFor is content with a mail that is already there, and the used code went to the same
  // address. The new countdown is awaited first, so that the fresh code is the one that gets read.
  await expect(page.getByText(/Resend in/)).toBeVisible()
  await field(page).fill(await codeFor(app, email))
  await goOn(page)
  await expect(page.getByRole('heading', { name: 'Set your password' })).toBeVisible()
})

test('whoever goes back while their account is being made goes on with it', async ({ app }) => {
  const email = 'hasty@example.com'
  const page = await openLogin(app)
  await enterEmail(page, email)
  const name = page.getByRole('textbox', { name: 'Username' })
  await name.fill('HastyPerson')
  await goOn(page)
  await field(page).fill(await codeFor(app, email))
  // The answer is held back until answer() is called, which leaves time to go back while the
  // request is still under way.
  const answer = await holdAnswer(page, '/signin/email')
  await goOn(page)
  // What stands there is what was sent.
  await expect(field(page)).not.toBeEditable()
  await page.keyboard.press('Escape')
  await expect(name).toBeVisible()
  // The late answer arrives while the name is showing again, and still leads on to the password.
  answer()
  await expect(page.getByRole('heading', { name: 'Set your password' })).toBeVisible()
})

for (const [invitation, referral] of [
  ['invited by a friend', 'FRIEND24'],
  ['invited too late', 'LATE24'],
  ['without an invitation', ''],
] as const) {
  test(`somebody new, ${invitation}, registers and may set a password`, async ({ app }) => {
    const email = 'New.Person@example.com'
    // Account 1 is signed in at the start, so an edit sent with the wrong token would show up as
    // that user's below.
    const page = await openLogin(app, { signedInAs: 'trader@example.com' })
    await enterEmail(page, email)
    await page.getByRole('textbox', { name: 'Username' }).fill('NewPerson')
    if (referral) {
      const title = 'Referral Code (Optional)'
      await page.getByRole('button', { name: title }).click()
      await page.getByRole('textbox', { name: title }).fill(referral)
    }
    await goOn(page)
    // codeFor compares addresses exactly, so the mail has to go to the address with its capitals
    // as typed.
    await field(page).fill(await codeFor(app, email))
    await goOn(page)

    // What follows is the new account's, though another one was signed in.
    const password = textbox(page, 'Password')
    await expect(password).toBeVisible()
    const edits = await app.requests('/v3/edit')
    // A code is sent once, as with [{ promo_code: 'LATE24' }]; without an invitation there is no
    // edit at all. LATE24 doesn't stop the registration.
    expect(edits.map(({ body }) => body)).toEqual(referral ? [{ promo_code: referral }] : [])
    expect(edits.map(userOf)).not.toContain('1')

    // Escape must not leave this step: the password field or the Skip button is used right after
    // it.
    await page.keyboard.press('Escape')
    if (referral) {
      await password.fill('Fresh-Passw0rd')
      await password.press('Enter')
      // This goes to whatever has the focus, so it relies on Enter having moved on from the first
      // field to the one for the repetition.
      await page.keyboard.type('Fresh-Passw0rd')
      await page.keyboard.press('Enter')
    } else {
      await page.getByRole('button', { name: 'Skip' }).click()
    }
    await expect(page.getByRole('heading', { name: 'Registration Completed' })).toBeVisible()
    // The service is asked directly whether the account exists. The two invited people set a
    // password and the third skipped it, so has_password is true, true and false.
    const { data } = await app.call('POST', '/v3/signin/email-check', { email })
    expect(data).toEqual({ is_new_user: false, has_password: referral !== '' })
  })
}
