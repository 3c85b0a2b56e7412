import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { eventsOf, expect, test, traceOf, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { selectedTab } from '../steps/tabBar'

const card = (page: Page, name: string) => page.getByRole('link', { name })
const followButton = (page: Page, place: number) => button(page, /^Follow(ing)?$/).nth(place)
const loads = (app: App) => app.requests('/v3/recommendation/traders')

async function openSuggestions(app: App, signedInAs: string[], index?: string) {
  const page = await app.open({ signedInAs })
  const query = index === undefined ? '' : `&index=${index}`
  await openScreen(page, `SuggestedTrader${query}`)
  return page
}

test('whoever follows a trader sees what that trader shows to followers', async ({ app }) => {
  const page = await openSuggestions(app, ['second@example.com'])
  const trader = card(page, 'JonasKeller')
  const follow = followButton(page, 2)
  const note = 'Follow to see a detailed portfolio.'
  await expect(trader).toContainText('≈ $70,000')
  await expect(trader).toContainText('≈ $6,000 (8.52%)')
  await expect(trader).toContainText('BinanceOKXBybit+2')

  await app.fault({ path: '/v3/follow', envelope: { status: 5000, error: 'Not today' } })
  await follow.click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(follow).toHaveText('Follow')
  await expect(trader).toContainText(note)

  const answer = await holdAnswer(page, '/follow')
  await follow.click()
  await expect(follow).toHaveAttribute('aria-busy', 'true')
  await follow.click()
  answer()
  await expect(follow).toHaveText('Following')
  await expect(trader).toContainText('$71,505.00')
  await expect(trader).toContainText('$5,598.56')
  await expect(trader).not.toContainText(note)
  await expect(follow).toBeDisabled()
  expect((await app.requests('/v3/follow')).map(({ body }) => body)).toEqual([
    { followee_id: '22', receive_notification: true },
    { followee_id: '22', receive_notification: true },
  ])

  expect(await loads(app)).toHaveLength(1)
  await trader.click()
  await expect(page.getByRole('heading', { name: 'JonasKeller' })).toBeVisible()
  await page.getByRole('link', { name: 'Suggested Traders, back' }).click()
  await expect(trader).toBeInViewport()
  await expect.poll(() => loads(app)).toHaveLength(2)
  expect(await traceOf(page, 'track')).toContainEqual([
    '(action) suggested_trader__profile_other',
    { user_id: '22', balance: 71_505, earning: 5598.56, profit: 8.524, mdd: 4.88 },
  ])
})

test('the own card is exact, and leads to the own profile', async ({ app }) => {
  const page = await openSuggestions(app, ['trader@example.com'], '7')
  const own = card(page, 'PolarTrader')
  await expect(own).toBeInViewport()
  await expect(own).not.toContainText('≈')
  // Nothing happens, not even what a press on the card does.
  await followButton(page, 7).click({ force: true })
  await own.click()
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()
  expect(await app.requests('/v3/follow')).toEqual([])
})

for (const [index, name] of [
  ['2', 'JonasKeller'],
  ['third', 'RisingTide'],
]) {
  test(`a link to the card "${index}" begins with ${name}`, async ({ app }) => {
    const page = await openSuggestions(app, [], index)
    await expect(card(page, name!)).toBeInViewport({ ratio: 0.9 })
  })
}

test('a guest who wants to follow or to see more is asked to sign in', async ({ app }) => {
  const page = await openSuggestions(app, [])
  for (const wanted of [followButton(page, 0), card(page, 'RisingTide')]) {
    await wanted.click()
    await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible()
    await page.keyboard.press('Escape')
  }
  const events = await eventsOf(page)
  expect(events.filter(name => name.includes('suggested_trader__'))).toEqual([
    '(action) suggested_trader__subscribe',
  ])
})

test('without suggestions the screen says so, until it comes into view again', async ({ app }) => {
  await app.fault({
    path: '/v3/recommendation/traders',
    envelope: { status: 5000, error: 'Not today' },
  })
  const page = await openSuggestions(app, [])
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByText('Unable to load Suggested Traders.')).toBeVisible()
  await page.getByRole('tab', { name: 'Timeline' }).click()
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  await expect(card(page, 'RisingTide')).toBeVisible()
})
