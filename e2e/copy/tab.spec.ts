import type { Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { closeDialog } from '../steps/closeAlert'
import { button, heading } from '../steps/find'
import { eventsOf, expect, password, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { enterEmail } from '../steps/login'
import { openSwitcher } from '../steps/openSwitcher'
import { tabBar } from '../steps/tabBar'

const sides = (page: Page) => page.getByRole('tablist').filter({ hasText: 'Copy Leading' })
const side = (page: Page, name: string) => sides(page).getByRole('tab', { name, exact: true })
const selectedSide = (page: Page) => sides(page).getByRole('tab', { selected: true })

/** The tab goes by what is known of the user when it is first opened. */
async function openTab(app: App, page: Page) {
  await expect.poll(() => app.requests('/v3/exchanges')).not.toHaveLength(0)
  await page.waitForLoadState('networkidle')
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
}

/** What nobody may read before it is known. */
const claims = (page: Page) =>
  page.getByText(/\$0\.00|You are not Copy Trading|Ready to give/).filter({ visible: true })

test('a guest learns of both roles and signs in to begin', async ({ app }) => {
  const page = await app.open()
  await openTab(app, page)
  await expect(page.getByRole('link', { name: /What is Copy Leading/ })).toBeVisible()
  await expect(button(page, 'Start Copy Trading')).toBeVisible()
  await expect(button(page, /notifications/i)).toHaveCount(0)
  await button(page, 'Start Leading').click()
  await expect(button(page, 'Continue with Email')).toBeVisible()
})

test('a newcomer begins with the role that they choose, and finds the pages from then on', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'newcomer@example.com' })
  await openTab(app, page)
  await button(page, 'Start Leading').click()
  await expect(selectedSide(page)).toHaveText('Copy Leading')
  await page.reload()
  await openTab(app, page)
  await expect(selectedSide(page)).toHaveText('Copy Trading')
})

test('a tapped notification about a new copier opens the page of leading, also when the tab is open', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'both@example.com' })
  await openTab(app, page)
  for (const from of ['Copy Trading', 'Portfolio']) {
    await side(page, 'Copy Trading').click()
    await expect(selectedSide(page)).toHaveText('Copy Trading')
    await tabBar(page).getByRole('tab', { name: from }).click()
    await app.push({ data: { kind: 'copier', account_id: '2412' }, opened: true })
    await expect(selectedSide(page)).toHaveText('Copy Leading')
  }
})

for (const [who, first, shown] of [
  ['bots', 'Copy Trading', 'OrcaLeader'],
  ['ended', 'Copy Trading', 'You are not Copy Trading right now.'],
  ['both', 'Copy Trading', 'Last 24h Earnings'],
  ['twin', 'Copy Leading', 'NorthStar'],
] as const)
  test(`${who}@ opens the tab on "${first}"`, async ({ app }) => {
    const page = await app.open({ signedInAs: `${who}@example.com` })
    await openTab(app, page)
    await expect(selectedSide(page)).toHaveText(first)
    await expect(page.getByText(shown).filter({ visible: true }).first()).toBeVisible()
  })

test('a former leader finds what they were paid on the other page', async ({ app }) => {
  const page = await app.open({ signedInAs: 'former@example.com' })
  await openTab(app, page)
  await expect(selectedSide(page)).toHaveText('Copy Trading')
  await side(page, 'Copy Leading').click()
  await expect(selectedSide(page)).toHaveText('Copy Leading')
  await expect(page.getByText('$300.00')).toBeVisible()
  expect(await eventsOf(page)).toContain('(action) copytrading_tab__toggle_to_copyleading_pressed')

  // A tablet that is turned stays on the page.
  await page.setViewportSize({ width: 1100, height: 820 })
  await page.setViewportSize({ width: 820, height: 1100 })
  await expect(page.getByText('$300.00')).toBeInViewport()
  await expect(selectedSide(page)).toHaveText('Copy Leading')
})

test('a debt stands first, and leads to the invoices and not to its bot', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'owing@example.com',
    // On the leaderboard they would be reminded of it.
    link: 'qor://x?link=market',
  })
  await openTab(app, page)
  await expect(button(page, 'Invoice (2)')).toBeVisible()
  await page.getByRole('link', { name: 'Unpaid Invoice', exact: true }).first().click()
  await expect(heading(page, 'Invoices')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(button(page, 'Invoice (2)')).toBeVisible()
})

test('whoever copies is never taken for a newcomer, however late their lists are', async ({
  app,
}) => {
  // Opened as a guest, the tab holds the guide.
  const page = await app.open()
  await openTab(app, page)
  await expect(button(page, 'Start Copy Trading')).toBeVisible()
  await app.fault({ path: '/v3/copier/mine', delayMs: 2000, times: 0 })
  await button(page, 'Start Copy Trading').click()
  await enterEmail(page, 'bots@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await button(page, 'Sign in').click()
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await expect(page.getByText('OrcaLeader').filter({ visible: true }).first()).toBeVisible()
  await expect(selectedSide(page)).toHaveText('Copy Trading')

  // A quick tap after the start finds that side too.
  const letThrough = await holdAnswer(page, '/copier/mine')
  await page.reload()
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await expect(selectedSide(page)).toHaveText('Copy Trading')
  await expect(claims(page)).toHaveCount(0)
  letThrough()
  await expect(page.getByText('OrcaLeader').filter({ visible: true }).first()).toBeVisible()
})

test('copy bots that fail or are late are not taken for none', async ({ app }) => {
  await app.fault({ path: '/v3/copier/mine', http: 500, times: 6 })
  const page = await app.open({
    signedInAs: 'ended@example.com',
    stored: { has_clicked_copy_trading: true },
  })
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await expect(button(page, 'Try Again')).toBeVisible()
  await expect(claims(page)).toHaveCount(0)
  await expect(page.getByText('You are not Copy Trading right now.')).toBeVisible({
    timeout: 20_000,
  })
})

test("the next account never sees the former one's money", async ({ app }) => {
  const page = await app.open({
    signedInAs: ['bots@example.com', 'both@example.com'],
    stored: { has_clicked_copy_trading: true },
  })
  await openTab(app, page)
  await expect(page.getByText('$37,290.60')).toBeVisible()
  const letThrough = await holdAnswer(page, '/copier/**')
  await openSwitcher(page)
  await page.getByRole('radio', { checked: false }).click()
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await side(page, 'Copy Trading').click()
  await expect(selectedSide(page)).toHaveText('Copy Trading')
  await expect(page.getByText('$37,290.60')).toHaveCount(0)
  await expect(claims(page)).toHaveCount(0)
  letThrough()
  await expect(page.getByText('$5,000.00').first()).toBeVisible()
})

test('whoever has just ended the only copy is not taken for a newcomer', async ({ app }) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await page.route('**/v3/copier/mine', async route => {
    const response = await route.fetch()
    const { data, ...rest } = await response.json()
    const bots = data.bots.filter(({ id }: { id: string }) => id === 'b2301-7')
    await route.fulfill({ response, json: { ...rest, data: { bots } } })
  })
  await openScreen(page, 'CopyTrading')
  const bots = page.getByRole('link', { name: /Current Balance/ })
  await expect(bots).toHaveCount(1)
  await bots.click()
  const letThrough = await holdAnswer(page, '/copier/previous*')
  await button(page, 'Unlink').click()
  await closeDialog(page, /No positions are open/, 'Unlink')
  await expect(page.getByText('The copy has been unlinked.')).toBeVisible()
  await expect(claims(page)).toHaveCount(0)
  letThrough()
  await expect(page.getByText('You are not Copy Trading right now.')).toBeVisible()
})

test('a copy reads as stopped below the message that says so, and many messages ask for it once', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: ['bots@example.com', 'trader@example.com'] })
  await openTab(app, page)
  const bot = page.getByRole('link', { name: /^OrcaLeader/ }).filter({ hasText: 'Running' })
  await expect(bot.first()).toBeVisible()
  const running = await bot.count()
  await page.waitForLoadState('networkidle')
  const loads = async () => (await app.requests('/v3/copier/mine')).length
  const before = await loads()
  const stop = { id: 'b2301-1', status: 'pause', close_position: false }
  await callElsewhere(app, 'POST', '/v3/bot/status', stop)
  await app.push({ data: { kind: 'bot.error.6003', account_id: '1' } })
  await app.push({ data: { kind: 'post', account_id: '2301' } })
  // Longer than the app waits for further messages.
  await page.waitForTimeout(3000)
  expect(await loads()).toBe(before)

  for (const kind of ['bot.error.6003', 'bot.stop', 'invoice.new', 'fee.receipt'])
    await app.push({ data: { kind, account_id: '2301' } })
  await expect(bot).toHaveCount(running - 1)
  await page.waitForLoadState('networkidle')
  expect(await loads()).toBe(before + 1)
})
