/*
 * Covers passwords from three sides: replacing a forgotten one with a mailed code, changing a
 * known one in the settings, and registering the first one for an account that came from Kakao.
 * The form is filled in and sent, often with a fault or a held answer in place, and the outcome is
 * checked on the page. Where it matters which password counts now, signsIn asks the service
 * directly. The lists of requests show which mistakes the page catches before anything is sent.
 */
import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { button, textbox } from '../steps/find'
import { expect, leftBehind, password, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { enterEmail, expectLeaderboardOf, openLogin } from '../steps/login'
import { codeFor } from '../steps/mail'

const press = (page: Page, name: string) => button(page, name).click()

/**
 * Goes past the page and tries the password on the service itself. The parameter hides the
 * imported password of the same name, so what is tried is what the caller passes.
 */
const signsIn = async (app: App, email: string, password: string) =>
  (await app.call('POST', '/v3/signin/email', { email, password })).status === 200

test('a forgotten password is replaced, and the new one signs in', async ({ app }) => {
  const email = 'trader@example.com'
  const page = await openLogin(app)
  await enterEmail(page, email)
  await page.getByRole('link', { name: 'Forgot your password?' }).click()
  const address = textbox(page, 'Email')
  // The address from the log-in is carried over, so it needn't be typed again.
  await expect(address).toHaveValue(email)
  await address.fill('trader@example')
  // The button is disabled for this address, but Enter still gets through to the check and brings
  // an alert that says what is wrong.
  await expect(button(page, 'Continue')).toBeDisabled()
  await address.press('Enter')
  await closeAlert(page, 'Enter a valid email address.')
  await address.fill(email)
  await address.press('Enter')

  const code = await codeFor(app, email)
  await textbox(page, 'Code').fill(code)
  await press(page, 'Continue')
  const first = textbox(page, 'New password')
  const second = textbox(page, 'Confirm new password')
  await expect(first).toBeVisible()
  // Escape must not throw away the proven code: both fields are still filled in afterwards.
  await page.keyboard.press('Escape')

  // A blank is told in place, and never sent.
  await first.fill('Fresh Passw0rd')
  await second.fill('Fresh Passw0rd')
  await expect(page.getByText('Please use only these special characters')).toBeVisible()
  await press(page, 'Confirm password')
  // Just the first field is corrected. The second still has the blank, so the two differ and the
  // next press is refused for that.
  await first.fill('Fresh-Passw0rd')
  await expect(page.getByText('Strong')).toBeVisible()
  await press(page, 'Confirm password')
  await closeAlert(page, 'New passwords do not match.')
  await second.fill('Fresh-Passw0rd')
  // Confirm has been pressed twice by now, once with a blank and once with two different
  // passwords, and neither was sent.
  expect(await app.requests('/v3/password/reset')).toEqual([])

  // After a failure of the service the same form can be sent again: the code is still good, and
  // Enter in the second field does what the button does.
  await app.fault({ path: '/v3/password/reset', http: 500 })
  await press(page, 'Confirm password')
  await closeAlert(page, 'Error Message')
  await second.press('Enter')
  await expectLeaderboardOf(app, page, '1')
  // Checked after the leaderboard has appeared, when the change is done: the old password has
  // stopped working and the new one works.
  expect(await signsIn(app, email, password)).toBe(false)
  expect(await signsIn(app, email, 'Fresh-Passw0rd')).toBe(true)
  const kept = await leftBehind(page)
  // Neither the code nor the new password may be found in what leftBehind collects from the page.
  for (const secret of [code, 'Fresh-Passw0rd']) expect(kept).not.toContain(secret)
})

/** Somebody signed in has forgotten their password, proved their address, and typed another one. */
async function chooseNewPassword(app: App) {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  // The address comes with the link, so Continue is enough to have the code sent.
  await openScreen(page, 'FindPassword&email=trader@example.com')
  await press(page, 'Continue')
  await textbox(page, 'Code').fill(await codeFor(app, 'trader@example.com'))
  await press(page, 'Continue')
  await textbox(page, 'New password').fill('Fresh-Passw0rd')
  await textbox(page, 'Confirm new password').fill('Fresh-Passw0rd')
  // The new password is typed but not confirmed, so that the caller can set up a fault or hold the
  // answer first.
  return page
}

test('a new password that was saved without an answer signs in all the same', async ({ app }) => {
  const page = await chooseNewPassword(app)
  // The service saves the password and its answer is lost. No alert has to be closed afterwards:
  // the page finds its own way to signing in.
  await app.fault({ path: '/v3/password/reset', loseAnswer: true })
  await press(page, 'Confirm password')
  await expectLeaderboardOf(app, page, '1')
  expect(await signsIn(app, 'trader@example.com', 'Fresh-Passw0rd')).toBe(true)
})

test('whoever takes too long over a new password finds the way to another code', async ({
  app,
}) => {
  const page = await chooseNewPassword(app)
  const error = 'This verification code has expired.'
  // The refusal is put in place of the service's answer, so the test needn't wait until a code
  // really expires.
  await app.fault({ path: '/v3/password/reset', envelope: { status: 5043, error } })
  await press(page, 'Confirm password')
  await closeAlert(page, error)
  // The form for the password has to be gone and not just covered, as its code can't be used any
  // more. The step for the code takes its place.
  await expect(textbox(page, 'New password')).toHaveCount(0)
  await expect(textbox(page, 'Code')).toBeVisible()
})

test('whoever reads on while their new password is saved stays there, and signed in', async ({
  app,
}) => {
  const page = await chooseNewPassword(app)
  // Held so that the user can open a post while the password is still being saved.
  const answer = await holdAnswer(page, '/password/reset')
  await press(page, 'Confirm password')
  await openScreen(page, 'Post&id=7')
  const post = page.getByText('What I learned from 300 days of being copied')
  await expect(post).toBeVisible()
  answer()
  await expect(page.getByText('Password has been updated.')).toBeVisible()
  // The late answer is told in a message but must not take the reader away from the post.
  await expect(post).toBeVisible()
  await page.keyboard.press('Escape')
  await expectLeaderboardOf(app, page, '1')
  // The record is emptied so that what is checked after the reload can't be met by requests from
  // before it.
  await app.call('DELETE', '/__sandbox/requests')
  // Saving a password also signs the user in anew. The reload shows that this sign-in was kept,
  // and not just held in the open page.
  await page.reload()
  await expectLeaderboardOf(app, page, '1')
})

test('whoever remembers their password goes back to sign in', async ({ app }) => {
  const email = 'trader@example.com'
  const page = await openLogin(app)
  await enterEmail(page, email)
  await page.getByRole('link', { name: 'Forgot your password?' }).click()
  await press(page, 'Continue')
  await textbox(page, 'Code').fill(await codeFor(app, email))
  await press(page, 'Continue')
  await page.getByRole('link', { name: 'Return to Sign in' }).click()
  // A proven code by itself changes nothing, so the old password still signs in. The address is
  // remembered as well: the password is asked for straight away.
  await textbox(page, 'Password').fill(password)
  await press(page, 'Sign in')
  await expectLeaderboardOf(app, page, '1')
})

const openChange = (page: Page, query = '') => openScreen(page, `SettingsChangePassword${query}`)

test('a password is changed by whoever knows the old one', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openChange(page)
  // The repetition is the same as the new password unless a third value is given, so
  // fill(password, password) puts one value into all three fields.
  const fill = async (current: string, next: string, again = next) => {
    await textbox(page, 'Current Password').fill(current)
    await textbox(page, 'New Password').fill(next)
    await textbox(page, 'Confirm New Password').fill(again)
  }
  // Five characters with the blank are too few, and Save stays disabled. The next one has eight
  // and is let through; this form takes the blank that the one for forgotten passwords refuses.
  await fill(password, '짧은 암호')
  await expect(button(page, 'Save')).toBeDisabled()
  await fill(password, '새로운 비밀번호', '새로운 비밀번호!')
  await press(page, 'Save')
  await closeAlert(page, 'New passwords do not match.')
  await fill(password, password)
  await press(page, 'Save')
  await closeAlert(page, 'New password cannot be the same as the old password.')
  // Two different passwords and an unchanged one are both caught by the page, so nothing has been
  // sent up to here.
  expect(await app.requests('/v3/edit/password')).toEqual([])

  await fill('Passw0rd?', '새로운 비밀번호')
  await press(page, 'Save')
  await closeAlert(page, 'Error Message')
  // A wrong current password doesn't empty the form. It is enough to correct that one field and
  // save again.
  await expect(textbox(page, 'New Password')).toHaveValue('새로운 비밀번호')
  await textbox(page, 'Current Password').fill(password)
  await press(page, 'Save')

  // The button waits until the alert is closed, here by a touch outside.
  await expect(page.getByText('Password has been updated.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Save' })).toHaveAttribute('aria-busy', 'true')
  // A point in the corner lies outside the alert. Closing it also lets the screen go, which the
  // next line waits for.
  await page.mouse.click(5, 5)
  await expect(textbox(page, 'New Password')).toBeHidden()
  expect(await signsIn(app, 'trader@example.com', '새로운 비밀번호')).toBe(true)
})

test('whoever leaves before their password is saved stays where they went', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  // The settings are opened first so that Escape has a known screen to go back to.
  await openScreen(page, 'AccountSettings')
  const settings = page.getByRole('heading', { name: 'Account Settings' })
  await expect(settings).toBeVisible()
  await openChange(page)
  await textbox(page, 'Current Password').fill(password)
  await textbox(page, 'New Password').fill('Fresh-Passw0rd')
  await textbox(page, 'Confirm New Password').fill('Fresh-Passw0rd')
  // Held before Save, so that leaving falls between the request and its answer.
  const answer = await holdAnswer(page, '/edit/password')
  await press(page, 'Save')
  // What stands there is what was sent.
  await expect(textbox(page, 'New Password')).not.toBeEditable()
  await page.keyboard.press('Escape')
  await expect(settings).toBeVisible()
  answer()
  // The user is told of the success wherever they are by now, and closing the alert must not take
  // them back one screen too many.
  await closeAlert(page, 'Password has been updated.')
  await expect(settings).toBeVisible()
})

test('an account from Kakao gets an address, then its first password', async ({ app }) => {
  const page = await openLogin(app)
  await press(page, 'Select a different method')
  await press(page, 'Continue with Kakao')
  await page.frameLocator('iframe').getByRole('button', { name: 'KakaoGuest' }).click()
  await expectLeaderboardOf(app, page, '12')

  // The route carries the next one with it: once the address is confirmed, the screen for the
  // password opens by itself.
  const route = 'SettingsChangeEmail&nextRoute=SettingsChangePassword'
  await openScreen(page, route)
  await expect(page.getByRole('heading', { name: 'Email Verification' })).toBeVisible()
  const email = 'kakao@example.com'
  // The field is found by its role alone, which works as long as it is the one text field on the
  // screen.
  await page.getByRole('textbox').fill(email)
  await press(page, 'Send')
  await textbox(page, 'Verification Code').fill(await codeFor(app, email))
  await press(page, 'Confirm')

  await expect(page.getByText('Your changes have been saved.')).toBeVisible()
  // From here on password is this heading, not the imported value. It tells registering a first
  // password from changing one.
  const password = page.getByRole('heading', { name: 'Register Password' })
  await expect(password).toBeVisible()
  await expect(textbox(page, 'Current Password')).toBeHidden()
  // Leaving here registers nothing, so the same heading has to come up again when the screen is
  // next opened.
  await page.keyboard.press('Escape')
  await expectLeaderboardOf(app, page, '12')
  await openScreen(page, 'SettingsChangePassword')
  await expect(password).toBeVisible()
  await textbox(page, 'New Password').fill('Fresh-Passw0rd')
  await textbox(page, 'Confirm New Password').fill('Fresh-Passw0rd')
  await press(page, 'Save')
  await closeAlert(page, 'Password has been registered.')
  await expectLeaderboardOf(app, page, '12')
  // The default keeps an empty list from throwing here; body is then undefined and the comparison
  // below fails with a readable message.
  const [{ body } = {}] = await app.requests('/v3/edit/password')
  // The request is the same as for a change, so it has a place for the old password although the
  // form never asked for one.
  expect(body).toEqual({ old: '', new: 'Fresh-Passw0rd' })

  // Nothing has to be loaded before the settings know of it.
  await openChange(page)
  // The screen has switched from registering to changing, as the account has a password now.
  await expect(textbox(page, 'Current Password')).toBeVisible()
})
