/*
 * Drives the account tab in a real browser: from the tab to the account settings and back, through
 * switching and signing out of accounts, and out to the page where points are collected. Each test
 * opens its own page from the `app` fixture, so no state passes between tests, while the steps
 * inside a test build on each other. The locators at the top look things up anew whenever they are
 * used, so they can be made long before what they name is on the screen.
 */
import type { Page } from '@playwright/test'
import { drag } from '../steps/drag'
import { button } from '../steps/find'
import { expect, leftBehind, test } from '../steps/fixtures'
import { openAccountSettings } from '../steps/openAccountSettings'
import { selectedTab } from '../steps/tabBar'

const openTab = (page: Page) => page.getByRole('tab', { name: 'Account' }).click()
// The leaderboard behind knows the user too.
const nameInView = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).filter({ visible: true })
const signInLink = (page: Page) => page.getByRole('link', { name: 'Sign in', exact: true })
const logIn = (page: Page) => page.getByRole('button', { name: 'Continue with Google' })

test('the account tab leads to the settings of the account, and is fresh again on the way back', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openTab(page)
  await expect(nameInView(page, 'PolarTrader')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Notifications, 15 unread' })).toBeVisible()

  await openAccountSettings(page)
  const portfolio = page.getByRole('button', { name: 'My Portfolio' })
  for (const refresh of [
    () => page.getByRole('link', { name: 'Account, back' }).click(),
    () => drag(page, portfolio, 0, 200),
  ]) {
    // Waiting starts before the refresh does, because an answer that came in between would be
    // missed and the test would hang. The settings are left by the back link in the first round,
    // and the tab is pulled down in the second.
    const answer = page.waitForResponse('**/v3/point')
    await refresh()
    await answer
    await expect(portfolio).toBeVisible()
  }
})

test('the footer switches accounts, and signs out of one after the other until the log-in is left', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: ['trader@example.com', 'second@example.com'] })
  const signOut = button(page, 'Sign Out')
  const alert = page.getByRole('dialog')
  // After a switch or a sign-out the app is expected on the leaderboard, so the account tab has to
  // be opened again before anything on it can be checked.
  const expectStartOver = async () => {
    await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
    await openTab(page)
  }
  // Waiting until the dialog has gone keeps the next click from meeting one that is still closing.
  const answer = async (name: string) => {
    await signOut.click()
    await alert.getByRole('button', { name, exact: true }).click()
    await expect(alert).toHaveCount(0)
  }

  await openTab(page)
  await page.getByRole('button', { name: 'Switch Account' }).click()
  // With two accounts exactly one radio is unchecked, and that is the other account. A third
  // account would make this locator ambiguous and the click fail.
  await page.getByRole('radio', { checked: false }).click()
  await expectStartOver()
  // Cancelling must leave the second account signed in, which the next line checks before the real
  // sign-outs begin.
  await answer('Cancel')
  await expect(nameInView(page, 'SecondAccount')).toBeVisible()
  // What each sign-out leaves: out of SecondAccount comes PolarTrader, and out of PolarTrader
  // comes a guest with the sign-in link.
  for (const next of [nameInView(page, 'PolarTrader'), signInLink(page)]) {
    await answer('Sign out')
    await expectStartOver()
    await expect(next).toBeVisible()
  }

  for (const entry of [
    signInLink(page),
    page.getByRole('button', { name: 'Sign in or Register' }),
    page.getByLabel('Notifications', { exact: true }),
  ]) {
    await entry.click()
    await expect(logIn(page)).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(logIn(page)).toBeHidden()
  }
})

test('points to collect are told of once a day, and collected on a page that knows the user', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const points = (amount: string) => page.getByText(amount, { exact: true })
  const reminder = page.getByText('Get up to 330LP!')
  const openPoints = async (amount: string) => {
    // The listener is set up before the click that opens the page. Callers get the opened page
    // itself, as an async function unwraps the promise it returns.
    const opening = page.context().waitForEvent('page')
    await points(amount).click()
    return opening
  }

  await openTab(page)
  await expect(reminder).toBeVisible()
  await app.fault({ path: '/v3/refresh/token', drop: true })
  // With the token refresh dropped, the page still opens, but its address ends without an `id`.
  // Further down the same press gives `?id=1`.
  const plain = await openPoints('1,250')
  await expect(plain).toHaveURL(/\/web\/en\/account\/point$/)
  await plain.close()

  await page.reload()
  await openTab(page)
  await expect(points('1,250')).toBeVisible()
  // Longer than the reminder takes to come.
  await page.waitForTimeout(1500)
  // Something that hasn't come yet counts as hidden too, so without the wait before it this check
  // would prove nothing.
  await expect(reminder).toBeHidden()

  const site = await openPoints('1,250')
  await expect(site).toHaveURL(/\/web\/en\/account\/point\?id=1$/)
  expect(await leftBehind(page)).not.toContain('refresh-')
  // 1,250 points and the 330 collected make 1,580, first on the opened page and then in the app,
  // which isn't reloaded for it.
  await site.getByRole('button', { name: 'Collect 330 LP' }).click()
  await expect(site.getByText('1,580 LP')).toBeVisible()
  await site.close()
  await expect(points('1,580')).toBeVisible()
})
