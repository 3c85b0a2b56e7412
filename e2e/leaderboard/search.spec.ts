import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { eventsOf, expect, test, type App } from '../steps/fixtures'
import { openSwitcher } from '../steps/openSwitcher'

const result = (page: Page, name: string | RegExp) => page.getByRole('link', { name })

async function openSearch(app: App, options?: Parameters<App['open']>[0]) {
  const page = await app.open(options)
  await page.getByRole('button', { name: 'Search traders' }).click()
  const field = page.getByPlaceholder('Look up a Trader')
  await expect(field).toBeFocused()
  return { page, field }
}

const searches = async (app: App) =>
  (await app.requests()).map(({ url }) => url).filter(url => url.startsWith('/v3/search/'))

test('each text has its own answer, in whatever order the answers come', async ({ app }) => {
  const { page, field } = await openSearch(app)
  await app.fault({ path: '/v3/search/ha', delayMs: 1500 })
  const lateAnswer = page.waitForResponse('**/search/ha')
  await field.pressSequentially('harbourl')
  await expect(result(page, /^HarbourLeader/)).toHaveCount(2)
  await lateAnswer
  await page.waitForTimeout(200)
  await expect(result(page, /Harbo/)).toHaveCount(2)

  await field.press('Backspace')
  await expect(result(page, /^HarbourLeader/)).toHaveCount(2)
  await field.fill('ha')
  await expect(result(page, 'hahaha')).toBeVisible()
  const texts = ['ha', 'har', 'harb', 'harbo', 'harbou', 'harbour', 'harbourl']
  expect(await searches(app)).toEqual(texts.map(text => `/v3/search/${text}`))
})

test('a changed text shows its best results, however far the last ones were read', async ({
  app,
}) => {
  const { page, field } = await openSearch(app)
  await field.pressSequentially('the')
  const best = result(page, /^theotherdave/).first()
  await best.hover()
  await expect(async () => {
    await page.mouse.wheel(0, 1000)
    await expect(best).toHaveCount(0, { timeout: 500 })
  }).toPass()
  // Its answer is there at once, from before.
  await field.press('Backspace')
  await expect(result(page, /^thisonewasfree/).first()).toBeInViewport()
})

test('a text reaches the service as one segment, and one that no path can hold is not sent', async ({
  app,
}) => {
  const { page, field } = await openSearch(app)
  for (const text of ['a', '..', 'a/../b', '50% off?']) await field.fill(text)
  await expect(page.getByText('No results found.')).toBeVisible()
  await expect
    .poll(() => searches(app))
    .toEqual(['/v3/search/a%2F..%2Fb', '/v3/search/50%25%20off%3F'])
})

test('a slow search says nothing of nobody until its answer comes', async ({ app }) => {
  const { page, field } = await openSearch(app)
  await app.fault({ path: '/v3/search/polar', delayMs: 2000 })
  // Keyboards put a space behind a word that they have suggested.
  await field.fill('polar ')
  await page.waitForTimeout(1000)
  await expect(page.getByText('No results found.')).toBeHidden()
  await expect(result(page, 'PolarTrader')).toBeVisible()
})

test('a refused search is told, and can be tried again', async ({ app }) => {
  const { page, field } = await openSearch(app)
  await app.fault({ path: '/v3/search/polar', envelope: { status: 5000, error: 'Not today' } })
  await field.fill('polar')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await field.fill('polart')
  await expect(result(page, 'PolarTrader')).toBeVisible()
  await field.fill('polar')
  await expect(result(page, 'PolarTrader')).toBeVisible()
})

test('what was opened is found again, also signed out, until somebody deletes it', async ({
  app,
}) => {
  const { page, field } = await openSearch(app, { signedInAs: 'trader@example.com' })
  await expect(page.getByText('No recent searches')).toBeVisible()
  const back = () => page.getByRole('link', { name: 'Trader Search, back' }).click()

  await field.fill('harbourl')
  await result(page, 'HarbourLeader').last().press('Enter')
  await expect(page.getByRole('heading', { name: 'HarbourLeader' })).toBeVisible()
  await back()
  await result(page, /HarbourLeader.*Leader$/).click()
  await expect(page.getByRole('heading', { name: 'HarbourLeader' })).toBeVisible()
  await back()
  await field.fill('polar')
  await result(page, 'PolarTrader').click()
  await expect(page.getByRole('tab', { name: 'Portfolio' })).toHaveAttribute(
    'aria-selected',
    'true',
  )

  await openSwitcher(page)
  await button(page, 'Sign Out (All)').click()
  await button(page, 'Sign out').click()
  await expect(button(page, 'Sign Out (All)')).toBeHidden()
  await page.reload()
  await page.getByRole('button', { name: 'Search traders' }).click()
  const history = page.getByRole('link', { name: /PolarTrader|HarbourLeader/ })
  await expect(history).toHaveText([/PolarTrader/, /HarbourLeader.*OKX.*Leader/s])

  await page.getByRole('button', { name: 'Clear All' }).click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await page.getByRole('button', { name: 'Delete PolarTrader' }).click()
  await expect(history).toHaveCount(1)
  await page.getByRole('button', { name: 'Clear All' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByText('No recent searches')).toBeVisible()

  expect(await eventsOf(page)).toEqual(
    expect.arrayContaining([
      '[SCREEN] Search user',
      '(action) search_user__recent_user_item_clear',
      '(action) search_user__recent_user_clear_all',
    ]),
  )
})
