import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { drag } from '../steps/drag'
import { button, tab } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { tabBar } from '../steps/tabBar'
import { untilTouchable } from '../steps/untilTouchable'

const signedInAs = 'trader@example.com'
const link = 'qor://open?link=navigate_screen&tab=LeaderboardMainTab&route=MainLeaderboard2'

const rowsOf = (page: Page) => page.getByTestId('rank-row').filter({ visible: true })
const boxOf = (page: Page, name: string) =>
  page.getByRole('combobox', { name, exact: true }).filter({ visible: true })
const following = (page: Page) =>
  page.getByRole('switch', { name: 'Following' }).filter({ visible: true })

async function choose(page: Page, ...options: string[]) {
  for (const name of options) await page.getByRole('radio', { name, exact: true }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await untilTouchable(page)
}

test('a link leads to the board of a league, also when it starts the app', async ({ app }) => {
  const page = await app.open({ link: `${link}&leagueId=open-cup`, signedInAs })
  const banner = (name: string) => page.getByRole('link', { name: new RegExp(`^${name}`) })
  await expect(banner('Open Cup')).toBeInViewport()
  await expect(rowsOf(page).nth(1)).toHaveText(/^1/)
  await app.follow(page, `${link}&leagueId=small-circle`)
  await expect(banner('Small Circle')).toBeInViewport()
  // A league without a board leaves things as they are.
  await app.follow(page, `${link}&leagueId=past-14`)
  await expect(banner('Small Circle')).toBeInViewport()
})

test('each board is found as it was left', async ({ app }) => {
  const page = await app.open({ link })
  // On the way to another board, both have a row of that place.
  const { name } = (await app.call('GET', '/v3/rank?r=1000&open=true')).data[14]
  const fifteenth = rowsOf(page).getByRole('link', { name: new RegExp(`^15 .*${name}`) })
  await rowsOf(page).first().hover()
  await page.mouse.wheel(0, 600)
  await expect(fifteenth).toBeInViewport()
  const place = await fifteenth.boundingBox()

  await drag(page, fifteenth, -250, 0)
  await expect(tab(page, 'Copy Leaders')).toHaveAttribute('aria-selected', 'true')
  // The labels are back above a board that stands at its top.
  await expect(page.getByRole('heading', { name: 'Leaderboard' })).toBeVisible()
  await expect(rowsOf(page).first()).toHaveText(/^1SteadyFalcon4,820.44%/)

  await drag(page, rowsOf(page).nth(3), 250, 0)
  await expect(page.getByRole('heading', { name: 'Main' })).toBeVisible()
  await expect.poll(() => fifteenth.boundingBox()).toEqual(place)
  await fifteenth.click()
  await expect(page.getByRole('heading', { name: 'Main' })).toBeHidden()
  await page.keyboard.press('Escape')
  await expect.poll(() => fifteenth.boundingBox()).toEqual(place)
})

test('the tab leads to the top, then to the first board, and then away', async ({ app }) => {
  const page = await app.open({ link })
  const leaderboard = tabBar(page).getByRole('tab', { name: 'Leaderboard' })
  const first = rowsOf(page).getByRole('link', { name: 'SteadyFalcon 4,820.44%' })
  await tab(page, 'Copy Leaders').click()
  await expect(first).toBeInViewport({ ratio: 1 })
  await first.hover()
  await page.mouse.wheel(0, 600)
  await expect(first).not.toBeInViewport()
  await leaderboard.click()
  await expect(first).toBeInViewport()
  await expect(tab(page, 'Copy Leaders')).toHaveAttribute('aria-selected', 'true')
  await leaderboard.click()
  await expect(tab(page, 'Main')).toHaveAttribute('aria-selected', 'true')
  await expect(boxOf(page, 'Suggested')).toBeInViewport()
  await leaderboard.click()
  await expect(page.getByRole('tab', { name: 'HOT' })).toBeVisible()
})

test('the main board and the leagues share a filter, copy leaders have one of their own', async ({
  app,
}) => {
  const page = await app.open({ link, signedInAs })
  // Playwright scrolls to what still moves, and turns the boards.
  await expect(rowsOf(page).first()).toBeInViewport({ ratio: 1 })
  await untilTouchable(page)
  await boxOf(page, 'Suggested').click()
  await choose(page, 'Profit', '30 Days')
  await expect(boxOf(page, 'Profit - 30 Days')).toBeVisible()
  await expect(rowsOf(page).first()).toHaveText(/^\d+PolarTrader/)
  await following(page).click()
  await expect.poll(() => rowsOf(page).count()).toBeLessThan(15)
  await expect(boxOf(page, 'Profit - 30 Days')).toBeVisible()

  await tab(page, 'Copy Leaders').click()
  // Playwright would scroll to it meanwhile, and turn the boards.
  await expect(boxOf(page, 'All')).toBeInViewport({ ratio: 1 })
  await boxOf(page, 'All').click()
  await choose(page, 'Balance')
  await expect(boxOf(page, 'Balance')).toBeVisible()
  await expect(rowsOf(page).first()).toContainText('4,820.44%')
  await boxOf(page, 'All Exchanges').click()
  await button(page, 'Bitget').click()
  await expect(boxOf(page, 'Bitget')).toBeVisible()
  await expect(rowsOf(page).first()).not.toContainText('4,820.44%')

  await tab(page, 'League').click()
  await expect(following(page)).toBeChecked()
  await page.reload()
  await app.follow(page, link)
  await expect(boxOf(page, 'Profit - 30 Days')).toBeVisible()
})

test('among those whom the user follows, they stand once, and nobody stays who was unfollowed', async ({
  app,
}) => {
  const page = await app.open({ link: `${link}&leagueId=grand-prix`, signedInAs })
  const own = rowsOf(page).filter({ hasText: 'PolarTrader' })
  const followed = rowsOf(page).filter({ hasText: 'EmreYildiz' })
  await expect(own).toHaveText(/^157/)
  await following(page).click()
  await expect.poll(() => rowsOf(page).count()).toBeLessThan(15)
  await expect(own).toHaveCount(1)

  await followed.click()
  await page.getByRole('button', { name: 'Following', exact: true }).click()
  await page.getByRole('button', { name: 'Unfollow' }).click()
  await expect(button(page, 'Follow')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(own).toBeVisible()
  await expect(followed).toHaveCount(0)
  await tab(page, 'Main').click()
  await expect(own).toBeInViewport()
  await expect(followed).toHaveCount(0)
})

test('a league is joined from the own row, which then has its value', async ({ app }) => {
  const page = await app.open({ link: `${link}&leagueId=open-cup`, signedInAs })
  const own = rowsOf(page).first()
  await own.getByRole('button', { name: 'Join now' }).click()
  await expect(own).toHaveText(/PolarTrader.*%$/)
})

test('of many leagues, only the first and that in view are there', async ({ app }) => {
  const page = await app.open({ signedInAs })
  const now = Math.floor(Date.now() / 1000)
  const leagues = Array.from({ length: 20 }, (_, at) => ({
    id: `league-${at}`,
    name: `League ${at}`,
    is_active: true,
    start_at: now - 3600,
    end_at: now + 3600,
  }))
  await changeData(page, '/league?endBefore=0', () => leagues)
  await changeData(page, '/league/league-*', () => ({}))
  await changeData(page, '/rank?*l=league-*', () => [])
  await page.reload()
  await app.follow(page, `${link}&leagueId=league-15`)
  const mounted = page.getByText(/^League \d+$/)
  await expect(mounted).toHaveText(['League 0', 'League 1', 'League 2', 'League 15'])
  await page.getByRole('link', { name: /^League 15/ }).focus()
  await page.keyboard.press('ArrowRight')
  await expect(mounted).toHaveText(['League 0', 'League 1', 'League 2', 'League 16'])
})

test('a ranking that fails says so, and comes once the service is back', async ({ app }) => {
  const page = await app.open()
  await app.fault({ path: '/v3/copyleader/rank', http: 500, times: 0 })
  await app.follow(page, link)
  await tab(page, 'Copy Leaders').click()
  await expect(
    page.getByRole('button', { name: 'Try again' }).filter({ visible: true }),
  ).toBeInViewport()
  await app.call('POST', '/__sandbox/reset')
  await expect(rowsOf(page).first()).toHaveText(/^1SteadyFalcon/)
})
