import type { Page } from '@playwright/test'
import { button, heading } from '../steps/find'
import { eventsOf, expect, test, type App } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'
import { tabBar } from '../steps/tabBar'

const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name })
const stars = (page: Page) => button(page, /^Favorite /)

/** Opens the tab as somebody who has seen its guide before. */
async function open(app: App, who: string, side: 'Copy Trading' | 'Copy Leading') {
  const page = await app.open({
    signedInAs: `${who}@example.com`,
    stored: { has_clicked_copy_trading: true },
  })
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await page
    .getByRole('tablist')
    .filter({ hasText: 'Copy Leading' })
    .getByRole('tab', { name: side })
    .click()
  return page
}

test('a newcomer marks a leader and is invited to copy them from then on', async ({ app }) => {
  const page = await open(app, 'newcomer', 'Copy Trading')
  await expect(stars(page)).toHaveCount(10)
  await button(page, 'Start Copy Trading').click()
  await expect(page.getByRole('heading', { name: 'Copy Leaders' })).toBeVisible()
  await page.keyboard.press('Escape')

  await button(page, 'Favorite HarbourLeader').click()
  await expect(button(page, 'Favorite HarbourLeader')).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByText('A Leader you recently saved has made 2,310.60% in')).toBeVisible()
  await button(page, 'Start Copy Trading').click()
  await expect(page.getByText('HarbourLeader').filter({ visible: true }).first()).toBeVisible()
  expect(await eventsOf(page)).toContain(
    '(action) copytrading_tap__banner_bookmark_start_btn_pressed',
  )
})

test('only figures that speak for copying stand above the leaders', async ({ app }) => {
  for (const [who, figures] of [
    ['stats100', 0],
    ['stats101', 1],
  ] as const) {
    const page = await open(app, who, 'Copy Trading')
    await expect(stars(page)).toHaveCount(10)
    await expect(heading(page, /101 Traders earning profits/)).toHaveCount(figures)
    await expect(heading(page, /Traders|profit/)).toHaveCount(figures)
  }
})

test('the leaders wait for the figures, but not for ones that fail', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'newcomer@example.com',
    stored: { has_clicked_copy_trading: true },
  })
  const letThrough = await holdAnswer(page, '/copier/stats')
  await app.fault({ path: '/v3/copier/stats', http: 500, times: 0 })
  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await expect(link(page, /What is Copy Trading/)).toBeVisible()
  await expect(link(page, 'See all Leaders')).toHaveCount(0)
  letThrough()
  await expect(stars(page)).toHaveCount(10)
})

test('a former leader without a key connects an exchange first', async ({ app }) => {
  const page = await open(app, 'former', 'Copy Trading')
  await expect(page.getByRole('img', { name: 'Binance' }).first()).toBeVisible()
  await button(page, 'Connect an exchange').click()
  await expect(tabBar(page).getByRole('tab', { selected: true })).toHaveText('Portfolio')
  await expect(page.getByRole('heading', { name: 'Select exchange' })).toBeVisible()
})

for (const [who, told, isInvited] of [
  ['newcomer', /Enroll as a (Copy )?Leader/, true],
  ['too-new', 'You can begin Copy Leading 7 days after connecting it!', false],
  ['resigned', 'You can begin Copy Leading in 1 day.', false],
] as const)
  test(`${who}@ ${isInvited ? 'may' : "can't"} begin to lead`, async ({ app }) => {
    const page = await open(app, who, 'Copy Leading')
    await expect(page.getByText(told).first()).toBeVisible()
    await expect(page.getByText('Ready to start Copy Leading?')).toHaveCount(
      who === 'too-new' ? 1 : 0,
    )
    await expect(button(page, 'Enroll as a Leader')).toHaveCount(isInvited ? 1 : 0)
  })

test('nobody is told to connect an exchange while their keys are unknown', async ({ app }) => {
  await app.fault({ path: '/v3/copyleader/join', http: 500, times: 4 })
  const page = await open(app, 'newcomer', 'Copy Leading')
  await expect(button(page, 'Try Again')).toBeVisible()
  await expect(button(page, 'Connect an exchange')).toHaveCount(0)
  await expect(button(page, 'Enroll as a Leader')).toHaveCount(0)
  await expect(button(page, 'Enroll as a Leader')).toBeVisible({ timeout: 20_000 })
})
