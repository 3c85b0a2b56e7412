import type { Page } from '@playwright/test'
import { button } from './find'
import { expect, type App } from './fixtures'
import { openScreen } from './followLink'
import { selectedTab } from './tabBar'
import { userOf } from './userOf'

type Options = NonNullable<Parameters<App['open']>[0]>

/** Opens the log-in; a link may name another first step of it. */
export async function openLogin(app: App, options?: Options, query = '') {
  const page = await app.open(options)
  await openScreen(page, `Login${query}`)
  return page
}

export const continueWith = (page: Page, method: string) =>
  page.getByRole('button', { name: `Continue with ${method}` }).click()

export async function enterEmail(page: Page, email: string) {
  await continueWith(page, 'Email')
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await button(page, 'Continue').click()
}

/** The user whose token the app has sent last. */
const currentUser = async (app: App) => (await app.requests('/v3/me')).map(userOf).at(-1)

/** The log-in is gone, and the leaderboard knows the user. */
export async function expectLeaderboardOf(app: App, page: Page, userId: string) {
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  await expect.poll(() => currentUser(app)).toBe(userId)
}
