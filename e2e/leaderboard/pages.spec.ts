import type { Page } from '@playwright/test'
import { expect, test } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'

const signedInAs = 'trader@example.com'

const openPage = (page: Page, name: string) =>
  page.getByRole('tablist').first().getByRole('tab', { name, exact: true }).click()
/** The rows of the page in view. */
const rowsOf = (page: Page) => page.getByTestId('rank-row').filter({ visible: true })
const boxOf = (page: Page, name: string | RegExp) =>
  page.getByRole('combobox', { name, exact: true }).filter({ visible: true })

async function choose(page: Page, option: string) {
  await page.getByRole('radio', { name: option }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}
async function chooseExchange(page: Page, from: string, to: string) {
  await boxOf(page, from).click()
  await page.getByRole('button', { name: to, exact: true }).click()
  await expect(boxOf(page, to)).toBeVisible()
  await expect(page.getByRole('dialog', { name: 'Select Exchange' })).toHaveCount(0)
}

test('the own place stands above a ranking that has it further down', async ({ app }) => {
  const page = await app.open({ signedInAs })
  const first = rowsOf(page).first()
  const { data: own } = await app.call('GET', '/v3/user/profile/1')
  await openPage(page, 'All')
  // One of the first traders is seen at once.
  await expect(first).toContainText('Captain_Marlo')
  // An arrow alone says nothing to whoever listens.
  const risen = rowsOf(page).filter({ hasText: 'RisingTide' }).getByRole('link')
  await expect(risen).toHaveAccessibleName(/^\d up 1 RisingTide/)

  await boxOf(page, 'Profit - All').click()
  await choose(page, '30 Days')
  await expect(first).toHaveText(new RegExp(`^${own.profit_summary[30].rank}PolarTrader`))

  // That was the place among all.
  await chooseExchange(page, 'All Exchanges', 'Upbit')
  await expect(rowsOf(page).filter({ hasText: 'PolarTrader' })).toHaveText(/^\dPolarTrader/)
  await boxOf(page, 'Profit - 30 Days').click()
  await choose(page, 'Balance')
  // Balances are ranked over all exchanges only.
  await expect(boxOf(page, 'All Exchanges')).toBeDisabled()
  await expect(first).toHaveText(new RegExp(`^${own.balance_rank}PolarTrader.*\\$64\\.2K$`))
})

test('a ranking says that its next rows are coming, and puts them there', async ({ app }) => {
  const page = await app.open({ signedInAs })
  await openPage(page, 'All')
  const answer = await holdAnswer(page, '/rank*o=50*')
  const spinner = page.getByRole('progressbar', { name: 'Loading' }).filter({ visible: true })
  const row = (rank: number) => rowsOf(page).getByRole('link', { name: new RegExp(`^${rank} `) })
  await rowsOf(page).first().hover()
  await expect(async () => {
    await page.mouse.wheel(0, 1000)
    await expect(spinner).toBeInViewport({ ratio: 1, timeout: 500 })
  }).toPass()
  const last = (await row(50).boundingBox())!
  answer()
  await expect(row(51)).toBeInViewport()
  expect(await row(50).boundingBox()).toEqual(last)
  expect((await row(51).boundingBox())!.y).toBe(last.y + last.height)
})

test('another ranking begins at its top, however far the last one was read', async ({ app }) => {
  const page = await app.open({ signedInAs })
  await openPage(page, 'All')
  const first = rowsOf(page).getByRole('link', { name: /^1 / })
  // The second of them is there at once, from before.
  for (const [from, to] of [
    ['All Exchanges', 'Upbit'],
    ['Upbit', 'All Exchanges'],
  ] as const) {
    await rowsOf(page).first().hover()
    await expect(async () => {
      await page.mouse.wheel(0, 1000)
      await expect(first).toHaveCount(0, { timeout: 500 })
    }).toPass()
    await chooseExchange(page, from, to)
    await expect(first).toBeInViewport()
  }
})

test('a sheet of filters that is left without a confirmation changes nothing', async ({ app }) => {
  const page = await app.open({ signedInAs })
  await openPage(page, 'Mine+')
  await boxOf(page, 'Profit - All').click()
  await page.getByRole('radio', { name: 'Balance' }).click()
  await expect(page.getByRole('radio', { name: '24 Hours' })).toBeDisabled()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await boxOf(page, 'Profit - All').click()
  await expect(page.getByRole('radio', { name: 'Profit', exact: true })).toBeChecked()
})

test('Mine+ has each trader from the moment they are followed', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  const rows = rowsOf(page)
  await openPage(page, 'Mine+')
  await page.getByRole('button', { name: 'Go to Main Leaderboard' }).click()
  await rows.filter({ hasText: 'RisingTide' }).getByRole('button', { name: 'Follow' }).click()
  // By the time of the toast another screen may be in front.
  await rows.filter({ hasText: 'RisingTide' }).getByRole('link').click()
  // A busy machine would take longer over a real click than the toast stays.
  await page.getByText('My Leaderboard', { exact: true }).dispatchEvent('click')
  await expect(rows.filter({ hasText: 'RisingTide' })).toBeVisible()

  await rows.filter({ hasText: 'RisingTide' }).getByRole('button', { name: 'Follow' }).click()
  await expect(rows.filter({ hasText: 'RisingTide' })).toHaveCount(0)
})

test('any league can be looked at, among all traders or those followed', async ({ app }) => {
  const page = await app.open({ signedInAs })
  const rows = rowsOf(page)
  const sheet = page.getByRole('dialog')
  await openPage(page, 'League')
  // The own place stands above the first one.
  await expect(rows.first()).toContainText('PolarTrader')
  await expect(rows.nth(1)).toContainText('raka_putra')
  await boxOf(page, 'All Leagues').click()
  await expect(sheet).toContainText('New & Noteworthy (5)')
  await sheet.getByRole('button', { name: 'Small Circle' }).click()
  await expect(sheet).toHaveCount(0)
  await expect(rows).toHaveCount(11)
  // It isn't one of those to step through.
  await expect(page.getByRole('button', { name: 'Next' }).filter({ visible: true })).toHaveCount(0)

  await page.getByRole('switch', { name: 'Following' }).click()
  await expect(rows).toHaveCount(1)
  const [request] = await app.requests('/v3/frank')
  expect(request?.url).toBe('/v3/frank?r=1000&o=0&l=small-circle')
})

test('the stored filter of Mine+ can be changed when its ranking does not come', async ({
  app,
}) => {
  await app.fault({ path: '/v3/frank/1', http: 500, times: 0 })
  const stored = { leaderboard_my_filter: JSON.stringify({ sortType: 'balance' }) }
  const page = await app.open({ signedInAs, stored })
  await openPage(page, 'Mine+')
  await expect(boxOf(page, 'Balance')).toBeEnabled()
})

test('whoever gets no ranking of those followed goes back to that of all', async ({ app }) => {
  await app.fault({ path: '/v3/frank', http: 500, times: 0 })
  const page = await app.open({ signedInAs })
  const following = page.getByRole('switch', { name: 'Following' })
  await openPage(page, 'League')
  await following.click()
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible()
  await following.click()
  await expect(rowsOf(page).nth(1)).toContainText('raka_putra')
})

test('the favourites among the copy leaders stand by themselves', async ({ app }) => {
  await app.fault({ path: '/v3/leader/bookmark/simple', http: 500, times: 3 })
  const page = await app.open({ signedInAs })
  const cards = page.getByRole('button', { name: /^Copy ./ }).filter({ visible: true })
  const favorites = page.getByRole('switch', { name: 'Favorite' })
  await openPage(page, 'Copy')
  // Nobody is shown as unmarked before that is known.
  const star = page.getByRole('button', { name: 'Favorite SteadyFalcon' })
  await expect(star).toBeDisabled()
  await expect(star).toHaveAttribute('aria-pressed', 'true')

  await boxOf(page, 'All').click()
  await choose(page, '30 Days')
  await favorites.click()
  await expect(cards).toHaveCount(3)
  await expect(boxOf(page, 'All')).toBeDisabled()
  await chooseExchange(page, 'All Exchanges', 'OKX')
  await expect(cards).toHaveText(['Copy'])

  await favorites.click()
  await expect(boxOf(page, 'All Exchanges')).toBeVisible()
  await expect.poll(() => cards.count()).toBeGreaterThan(3)
})

test('without a favourite there is nothing to turn to', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  const favorites = page.getByRole('switch', { name: 'Favorite' })
  await openPage(page, 'Copy')
  await favorites.click()
  await expect(page.getByText('You have not added any users to your favorites.')).toBeVisible()
  await expect(favorites).not.toBeChecked()
})

test('a ranking that is refused says why, once, and can be had again', async ({ app }) => {
  const page = await app.open()
  const alert = page.getByRole('dialog')
  await openPage(page, 'All')
  await expect(rowsOf(page).first()).toBeVisible()
  const refusal = {
    json: { status: 5099, error: 'Not now' },
    headers: { 'access-control-allow-origin': '*' },
  }
  // This one ranking alone: the home page asks for others.
  await page.route(/rank\?.*e=upbit/, route => route.fulfill(refusal), { times: 1 })
  await chooseExchange(page, 'All Exchanges', 'Upbit')
  await expect(alert).toContainText('Not now')
  await alert.getByRole('button', { name: 'Confirm' }).click()
  await expect(alert).toHaveCount(0)
  await expect(rowsOf(page)).toHaveCount(0)

  await chooseExchange(page, 'Upbit', 'OKX')
  await expect(rowsOf(page).first()).toBeVisible()
  await chooseExchange(page, 'OKX', 'Upbit')
  await expect(rowsOf(page).first()).toContainText('PolarTrader')
})
