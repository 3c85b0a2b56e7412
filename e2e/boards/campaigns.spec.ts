import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { tab } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

const board = (league = '') => `MainLeaderboard2&leagueId=${league}`
const nothingPutAway = { Campaign_logout_user: '[]' }
const openBoard = async (app: App, league?: string) => {
  // A campaign that was put away promotes no league.
  const page = await app.open({ signedInAs: 'trader@example.com', stored: nothingPutAway })
  await openScreen(page, board(league))
  return page
}
const pageTab = (page: Page, name: string) => tab(page, name).last()
/** What a league's board begins with. */
const banner = (page: Page, league: string) => page.getByRole('link', { name: league })
const openList = async (page: Page) => {
  await page.getByRole('button', { name: 'All Leagues' }).filter({ visible: true }).first().click()
  return page.getByRole('dialog', { name: 'All Leagues' })
}
const promote = (app: App, campaign: object) => app.call('POST', '/__sandbox/campaigns', campaign)

test('a league is joined from the list, and the board behind that stays', async ({ app }) => {
  const page = await openBoard(app, 'small-circle')
  await expect(banner(page, 'Small Circle')).toBeInViewport({ ratio: 1 })
  const list = await openList(page)
  const offers = list.getByRole('button', { name: 'Join now' })
  await expect(offers.first()).toBeVisible()
  await app.fault({ path: '/v3/ljoin', http: 500 })
  await offers.first().click()
  await closeAlert(page, /unexpected server error/)
  await offers.first().click()
  await expect(page.getByText('You will now be participating in the Open Cup.')).toBeVisible()
  await expect(list.getByRole('button', { name: 'Joined' }).nth(1)).toBeInViewport()

  await page.keyboard.press('Escape')
  await expect(list).toHaveCount(0)
  await expect(banner(page, 'Small Circle')).toBeInViewport({ ratio: 1 })
  expect((await app.requests('/v3/ljoin')).map(({ body }) => body)).toEqual(
    Array(2).fill({ league_id: 'open-cup' }),
  )
})

test('a league from the list gets a page, in place of the last one', async ({ app }) => {
  await promote(app, { action: 'night-owls' })
  const page = await openBoard(app, 'night-owls')
  await expect(banner(page, 'Night Owls')).toBeInViewport({ ratio: 1 })
  let list = await openList(page)
  // The first one has no end, and so no page by itself.
  await list.getByRole('button', { name: 'See Leaderboard' }).first().click()
  await expect(list).toHaveCount(0)
  await expect(banner(page, 'Endless League')).toBeInViewport({ ratio: 1 })
  await expect(banner(page, 'Night Owls')).toHaveCount(0)

  list = await openList(page)
  await list.getByRole('button', { name: 'Prize Pool $50,000' }).click()
  await expect(list).toHaveCount(0)
  await expect(banner(page, 'Quillorn Grand Prix')).toBeInViewport({ ratio: 1 })
  await pageTab(page, 'Main').click()
  await expect(page.getByRole('link', { name: 'Trade for less' })).toBeInViewport({ ratio: 1 })
})

test('campaigns and ads that fail or keep silent hold nothing up', async ({ app }) => {
  await app.fault({ path: '/v3/campaigns', delayMs: 60_000, times: 0 })
  await app.fault({ path: '/v3/ads', http: 500, times: 0 })
  const page = await openBoard(app, 'open-cup')
  await expect(banner(page, 'Open Cup')).toBeInViewport({ ratio: 1 })
  await pageTab(page, 'Main').click()
  const following = page.getByRole('switch', { name: 'Following' }).locator('visible=true').first()
  await expect(following).toBeInViewport({ ratio: 1 })
  await following.click()
  await expect(following).toBeChecked()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('only the top campaign gives its league a page', async ({ app }) => {
  await promote(app, { id: 'owls', action: 'night-owls' })
  await promote(app, { action_type: 'web', sorting: 11 })
  const page = await openBoard(app, 'night-owls')
  await expect(pageTab(page, 'League')).toBeVisible()
  await expect(pageTab(page, 'Main')).toHaveAttribute('aria-selected', 'true')

  // The user doesn't want to see that one any more.
  const other = await app.open({
    signedInAs: 'trader@example.com',
    stored: { ...nothingPutAway, Campaign_1: JSON.stringify(['added']) },
  })
  await openScreen(other, board('night-owls'))
  await expect(banner(other, 'Night Owls')).toBeInViewport({ ratio: 1 })
})

test('a link leads to its league also from under an open sheet', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await page.getByRole('button', { name: 'Edit menu order' }).click()
  await expect(page.getByRole('dialog')).toBeInViewport()
  await openScreen(page, board('open-cup'))
  await expect(banner(page, 'Open Cup')).toBeInViewport({ ratio: 1 })
})

test('an ad leads to its page, and to that of the points as the user', async ({ app }) => {
  const page = await openBoard(app)
  let shown = ''
  await changeData(page, '/ads?*', (ads: { id: string }[]) => ads.filter(({ id }) => id === shown))
  for (const [id, title, address] of [
    ['fees', 'Trade for less', /event\/fees$/],
    ['points', 'Your points are waiting', /account\/point\?id=1$/],
    ['more-points', 'Twice the points', /account\/point\?x=1&id=1$/],
  ] as const) {
    shown = id
    await page.reload()
    await openScreen(page, board())
    const opening = page.waitForEvent('popup')
    await page.getByRole('link', { name: title }).click()
    const opened = await opening
    await expect(opened).toHaveURL(address)
    await opened.close()
  }

  // Without any, the ranking moves up into its place.
  const filter = page.getByRole('combobox', { name: 'Suggested' })
  const { y: belowAd } = (await filter.boundingBox())!
  shown = ''
  await page.reload()
  await openScreen(page, board())
  await expect.poll(async () => (await filter.boundingBox())?.y).toBeLessThan(belowAd - 50)
})
