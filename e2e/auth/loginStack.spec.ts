/*
 * Checks where the log-in begins and where it leaves the user afterwards. Some tests sign in with
 * a password and look at the tab or the leaderboard they end on. Others open a link that names a
 * step, and see whether that step or the start of the log-in appears, which depends on who is
 * signed in and what the link brings along. The button for Google stands for the start throughout.
 */
import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, password, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { enterEmail, expectLeaderboardOf, openLogin } from '../steps/login'
import { openSwitcher } from '../steps/openSwitcher'
import { selectedTab } from '../steps/tabBar'

/**
 * Returns right after Enter, without waiting for the sign-in, so the caller has to wait for
 * something that follows from it.
 */
async function signInWithPassword(page: Page, email: string) {
  await enterEmail(page, email)
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await page.keyboard.press('Enter')
}

test('a first sign-in goes back to where the user was, a second account starts over', async ({
  app,
}) => {
  const page = await app.open()
  // The guest moves to Portfolio first, so that returning there can be told from starting over.
  await page.getByRole('tab', { name: 'Portfolio' }).click()
  await openScreen(page, 'Login')
  await signInWithPassword(page, 'trader@example.com')
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()

  await openSwitcher(page)
  await page.getByRole('button', { name: 'Add Account' }).click()
  await signInWithPassword(page, 'second@example.com')
  // The second account doesn't return to Portfolio, where the switcher was opened, but lands on
  // its leaderboard.
  await expectLeaderboardOf(app, page, '2')
  await openSwitcher(page)
  // Adding an account keeps the first one: the switcher has one radio button for each.
  await expect(page.getByRole('radio')).toHaveCount(2)
})

test('an address that was never confirmed gets its code, and can wait', async ({ app }) => {
  const page = await openLogin(app)
  await signInWithPassword(page, 'open@example.com')
  await expect(page.getByText('Your email address hasn’t been confirmed yet.')).toBeVisible()
  await expect(page.getByText('open@example.com')).toBeVisible()
  // The password was right, so Escape puts off the confirmation and not the sign-in: the
  // leaderboard is that of account 7.
  await page.keyboard.press('Escape')
  await expectLeaderboardOf(app, page, '7')
})

test('a new user names who brought them, and is welcomed', async ({ app }) => {
  const signedIn = { signedInAs: 'second@example.com' }
  const page = await openLogin(app, signedIn, '&initialRoute=AddReferral&isSkip=true')
  const code = page.getByRole('textbox', { name: 'Referral Code' })
  const goOn = button(page, 'Continue')
  await expect(goOn).toBeDisabled()
  await code.fill('LATE24')
  // Escape doesn't close this step; Continue is pressed on it next.
  await page.keyboard.press('Escape')
  await goOn.click()
  await closeAlert(page, 'Error Message')
  await expect(code).toHaveAttribute('aria-invalid', 'true')
  // The space at the end is left out of what is sent, as the bodies below show. Typing also takes
  // back the mark of the refused code.
  await code.fill('FRIEND24 ')
  await expect(code).toHaveAttribute('aria-invalid', 'false')
  // The status says 200 while the data says that nothing was done. The page has to look at success
  // as well, or it would move on here.
  await app.fault({ path: '/v3/edit', text: '{"status":200,"data":{"success":false}}' })
  await goOn.click()
  await closeAlert(page, 'Error Message')
  // The code is saved by then: that the user can't be loaded again keeps nobody here.
  await app.fault({ path: '/v3/me', http: 500 })
  await goOn.click()

  await expect(page.getByText('Welcome to Quillorn!')).toBeVisible()
  // One edit for each press, in order: LATE24 is refused, the first FRIEND24 gets the faulty
  // answer, and the second goes through.
  expect((await app.requests('/v3/edit')).map(({ body }) => body)).toEqual([
    { promo_code: 'LATE24' },
    { promo_code: 'FRIEND24' },
    { promo_code: 'FRIEND24' },
  ])
  // The welcome stays open on Escape, since its button is needed next.
  await page.keyboard.press('Escape')
  await page.getByRole('button', { name: 'Connect an exchange' }).click()
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()
})

test('a link that names no step of the log-in opens its start', async ({ app }) => {
  const page = await openLogin(app, {}, '&initialRoute=News')
  await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible()
})

test('a link opens the step of an address only with that address', async ({ app }) => {
  const page = await app.open()
  // The first link brings no address and the second brings words that aren't one. Both end at the
  // start, and the text from the link isn't taken for an address.
  for (const words of ['', '&email=Call_+1_555_0100']) {
    await openScreen(page, `PasswordConfirm${words}`)
    await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible()
  }
  await openScreen(page, 'PasswordConfirm&email=trader@example.com')
  await expect(page.getByText('trader@example.com')).toBeVisible()
})

test('a guest signs in before a link shows them the end of a registration', async ({ app }) => {
  // Both routes belong to the end of a registration, and a guest has none to finish. The log-in is
  // opened anew for each, so the first can't affect the second.
  for (const route of ['WelcomeQoR', 'ExchangeConnection']) {
    const page = await openLogin(app, {}, `&initialRoute=${route}`)
    await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible()
  }
})
