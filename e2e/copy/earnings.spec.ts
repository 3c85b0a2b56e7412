import type { Page } from '@playwright/test'
import { format, parse } from 'date-fns'
import { closeAlert } from '../steps/closeAlert'
import { eventsOf, expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { jumpToEnd } from '../steps/jumpToEnd'
import { servedPages } from '../steps/servedPages'
import { openSomePostAs } from '../steps/somePost'

const rows = (page: Page) => page.getByText(/^\w{3} \d\d, \d{4}$/).locator('visible=true')
const dayOf = (day: number) => format(parse(`${day}`, 'yyyyMMdd', 0), 'MMM dd, yyyy')

type Day = { day: number }

/** Goes to the end until all days are there, the first of them in view. */
const expectEnd = (page: Page, pages: Day[][], count: number) =>
  expect(async () => {
    await jumpToEnd(rows(page).first())
    expect(pages.flat()).toHaveLength(count)
    const { day } = pages.flat().at(-1)!
    await expect(page.getByText(dayOf(day))).toBeInViewport({ timeout: 1000 })
  }).toPass()

async function choose(page: Page, key: RegExp) {
  await page.getByRole('combobox').first().click()
  await page.getByRole('radio', { name: key }).click()
  await expect(page.getByRole('radio').first()).toBeHidden()
}

test('each key has its days, and the list ends with the first of them', async ({ app }) => {
  const page = await app.open({ signedInAs: 'earnings@example.com' })
  await openScreen(page, 'UserEarning&id=2421')
  for (const [key, count, pages] of [
    [/Does both/, 12, 1],
    // Nobody knows that a full page is the last one before the next has come.
    [/30 days/, 30, 2],
    [/Bybit/, 45, 2],
  ] as const) {
    const days = servedPages<Day>(page, '/key/earn/daily/')
    await choose(page, key)
    await expectEnd(page, days, count)
    await expect.poll(() => days).toHaveLength(pages)
  }
  await choose(page, /BingX/)
  await expect(page.getByText('No data available.')).toBeVisible()

  // Those of all keys are still there.
  await choose(page, /All APIs/)
  await expect(page.getByText('$1,234,567.89')).toBeVisible()
  await page.getByRole('combobox', { name: 'Daily' }).click()
  await page.getByRole('option', { name: 'Monthly' }).click()
  await expect(page.getByText(/^\w{3}, \d{4}$/).first()).toBeVisible()
  expect(await eventsOf(page)).toContain('(action) my_earnings__menu_pressed')
})

test('a copy bot and a leader show their days, and their months when asked', async ({ app }) => {
  const page = await app.open({ signedInAs: 'earnings@example.com' })
  const month = page.getByText(/^\w{3}, \d{4}$/).locator('visible=true')
  for (const [link, path] of [
    ['Copybot&id=b2421-2', '/copier/earn/monthly'],
    ['CopyLeader&id=k2101-1', '/copyleader/earning/k2101-1'],
  ] as const) {
    await openScreen(page, link)
    await page.getByRole('link', { name: 'See All Earnings' }).locator('visible=true').click()
    await expect(rows(page).first()).toBeVisible()
    await page.getByRole('combobox', { name: 'Daily' }).locator('visible=true').click()
    await page.getByRole('option', { name: 'Monthly' }).click()
    await expect(month.first()).toBeVisible()
    await jumpToEnd(month.first())
    await expect(rows(page)).toHaveCount(0)
    expect((await app.requests(`/v3${path}`)).length).toBeGreaterThan(0)
  }
})

test('a refused page leaves the days that are there, and comes when it is asked for again', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'earnings@example.com' })
  await openScreen(page, 'UserEarning&id=2421')
  const days = servedPages<Day>(page, '/key/earn/daily/')
  await choose(page, /Bybit/)
  await expect.poll(() => days.flat()).toHaveLength(30)
  await expect(rows(page).first()).toBeVisible()

  const refusal = 'The books are being closed.'
  const path = '/v3/key/earn/daily/*'
  await app.fault({ path, times: 0, envelope: { status: 5000, error: refusal } })
  await jumpToEnd(rows(page).first())
  await closeAlert(page, refusal)

  // Whoever goes on scrolling is neither told again nor asks again.
  const asked = await app.requests()
  await page.mouse.move(200, 400)
  for (const way of [-900, 900, -900, 2000]) await page.mouse.wheel(0, way)
  const tryAgain = page.getByRole('link', { name: 'Try Again' })
  await expect(tryAgain).toBeInViewport()
  const isOfKey = ({ url }: { url: string }) => url.includes('/key/earn/daily/')
  expect((await app.requests()).filter(isOfKey)).toHaveLength(asked.filter(isOfKey).length)

  await app.call('POST', '/__sandbox/reset')
  await tryAgain.click()
  await expect(tryAgain).toBeHidden()
  await expectEnd(page, days, 45)
})

test('earnings that one account may see are never shown to the next', async ({ app }) => {
  const page = await app.open({ signedInAs: ['closed@example.com', 'second@example.com'] })
  await openScreen(page, 'UserEarning&id=2072')
  await expect(rows(page).first()).toBeVisible()
  await openSomePostAs(app, page, '2')
  await openScreen(page, 'UserEarning&id=2072')
  await closeAlert(page, 'This data is private.')
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible()
  await expect(rows(page)).toHaveCount(0)
})
