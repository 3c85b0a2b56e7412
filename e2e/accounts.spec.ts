/*
 * Follows what becomes of signed-in accounts when one is deleted, loses its session or is left for
 * another through a notification, and where links lead a guest. Most tests sign in two accounts
 * and act on the first, then read the email in the settings to see who is left. Requests recorded
 * by the service are reduced to user ids, which shows on whose behalf something was asked and not
 * merely that it was. Each test opens its own page, so the order of the tests doesn't matter.
 */
import type { Page } from '@playwright/test'
import { callElsewhere } from './steps/callElsewhere'
import { closeAlert } from './steps/closeAlert'
import { button, textbox } from './steps/find'
import { expect, password, test, type App } from './steps/fixtures'
import { openScreen } from './steps/followLink'
import { enterEmail, expectLeaderboardOf } from './steps/login'
import { openAccountSettings } from './steps/openAccountSettings'
import { openSomePostAs, somePost } from './steps/somePost'
import { selectedTab, tabBar } from './steps/tabBar'
import { userOf } from './steps/userOf'

/**
 * The order matters: the first is the one in use after opening and appears in requests as user
 * '1'. The second is user '2', whom the tests expect to find once the first is gone.
 */
const accounts = ['trader@example.com', 'second@example.com']

async function openSetting(page: Page, row: string) {
  await openAccountSettings(page)
  await page.getByRole('button', { name: row }).click()
}

/**
 * Stops short of the last press. The first 'Delete Account' in the sheet leads to the text box,
 * and the button handed back is the one that would really delete, so the caller decides whether
 * and when to press it.
 */
async function typeDeletion(page: Page) {
  await openSetting(page, 'Delete Account')
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: 'Delete Account', exact: true }).click()
  await sheet.getByRole('textbox').fill('DELETE')
  return sheet.getByRole('button', { name: 'Delete Account', exact: true })
}

/** What the service was asked to change, each with the id of the user who asked. */
const changes = async (app: App, path: string) => (await app.requests(path)).map(userOf)

test('an account that is gone though the answer was lost is deleted, and no other', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: accounts })
  const confirm = await typeDeletion(page)
  // Set up before the press that sends the deletion, so that this very request meets the fault.
  await app.fault({ path: '/v3/account', loseAnswer: true })
  await confirm.click()
  await expect(page.getByText('Account Deleted')).toBeVisible()
  await button(page, 'Close').click()
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  await openAccountSettings(page)
  await expect(button(page, /^Email/)).toHaveText(/second@example.com/)
  // One entry means that the deletion wasn't sent again after its answer was lost, and the '1'
  // that it was never asked in the name of the second account.
  expect(await changes(app, '/v3/account')).toEqual(['1'])
})

/**
 * Each entry leaves something of the first account unfinished, and its label completes the title
 * of the test. What `begin` resolves to isn't used, so `typeDeletion` fits here although it
 * returns a button.
 */
const begun: [what: string, begin: (page: Page) => Promise<unknown>][] = [
  ['the question whether to sign out', page => openSetting(page, 'Sign Out')],
  ['a typed deletion', typeDeletion],
  [
    'a new phone number',
    async page => {
      await openSetting(page, 'Phone')
      await page.getByRole('textbox').first().fill('1012345678')
    },
  ],
]
for (const [what, begin] of begun)
  test(`a notification for another account closes ${what}`, async ({ app }) => {
    const page = await app.open({ signedInAs: accounts })
    await begin(page)
    // The post is opened as user '2' while the dialog or form of user '1' is still open.
    await openSomePostAs(app, page, '2')
    await expect(page.getByRole('dialog')).toHaveCount(0)
    // Nothing of the former screens lies beneath.
    await page.keyboard.press('Escape')
    await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
    await openAccountSettings(page)
    await expect(button(page, /^Email/)).toHaveText(/second@example.com/)
    // Nothing that was begun may have been carried out, for either account: an id of any kind in
    // these lists would fail the test.
    for (const path of ['/v3/account', '/v3/logout', '/v3/edit'])
      expect(await changes(app, path)).toEqual([])
  })

test('whose session has ended elsewhere is told once and finds the log-in', async ({ app }) => {
  const page = await app.open({ signedInAs: accounts })
  // The requests of the first account come some time after the page has opened, so this polls
  // until one has been made before its session is ended.
  await expect.poll(() => changes(app, '/v3/me')).toContain('1')
  await callElsewhere(app, 'POST', '/v3/logout')
  // Nothing has told the open page of the ended session, so it is loaded anew to find out.
  await page.reload()
  await closeAlert(page, /^You have been signed out of/)
  await expect(button(page, 'Continue with Email')).toBeVisible()

  // Longer than the wait before another try.
  await app.call('DELETE', '/__sandbox/requests')
  // The record of requests was emptied just before, so whatever it holds after this wait was asked
  // later. An entry of user '1' would mean that the app still tries with the ended session.
  await page.waitForTimeout(2500)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect((await app.requests()).map(userOf)).not.toContain('1')
  // Leaves the log-in without using it. The second account must still be signed in behind it.
  await page.keyboard.press('Escape')
  await openAccountSettings(page)
  await expect(button(page, /^Email/)).toHaveText(/second@example.com/)
})

test('whose session ends while they change something hears so once, also after signing in again', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'ProfileEditor')
  await page.getByRole('textbox').filter({ visible: true }).last().fill('Back soon')
  // Not before: whatever else the app asks for would tell of it, and cover the button.
  await page.route('**/v3/edit', async route => {
    // The edit is held here until the session has ended, and then sent on. So the request is
    // already under way when its session ends, and the refusal is the first the app hears of it.
    await callElsewhere(app, 'POST', '/v3/logout')
    await route.continue()
  })
  await button(page, 'Confirm').click()
  await closeAlert(page, /^You have been signed out of/)
  await enterEmail(page, 'trader@example.com')
  await textbox(page, 'Password').fill(password)
  await button(page, 'Sign in').click()
  // Signing in again must lead back to user '1', and the alert that was closed before must not
  // come a second time.
  await expectLeaderboardOf(app, page, '1')
  // Alerts come a moment late.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('a link to a screen of an account leads a guest to the log-in, and back to where they were', async ({
  app,
}) => {
  // Opened without `signedInAs`, so there is a guest.
  const page = await app.open()
  for (const route of [
    'SettingsChangePassword',
    'Wallet',
    'SettingsNotification&tab=AccountMainTab',
  ]) {
    // Every round has to end with the log-in closed and the tab bar in view, since the next link
    // is followed from there. The last entry brings a parameter of its own along, after the `&`.
    await openScreen(page, route)
    await expect(button(page, 'Continue with Email')).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(button(page, 'Continue with Email')).toHaveCount(0)
    await expect(tabBar(page)).toBeVisible()
  }
})

test('a post opened from a post is another screen, and a made-up first tab is none', async ({
  app,
}) => {
  // This link has its own `&` and `=`. Without the encoding, `&route=Main` and the rest would be
  // read as parameters of the page address and be cut off from the link.
  const start = encodeURIComponent('qor://x?link=navigate_screen&route=Main&initialRouteName=evil')
  const page = await app.open({ path: `/?link=${start}`, isFirstLaunch: true })
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  const another = page.getByText('Ask me anything')
  // The posts are opened one on top of the other, 'busy' last. One Escape must therefore take away
  // 'Ask me anything' and show the first post again, not the leaderboard.
  for (const id of ['7', 'busy']) await app.follow(page, `qor://x?link=post&id=${id}`)
  await expect(another).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(another).toHaveCount(0)
  await expect(somePost(page)).toBeVisible()
})
