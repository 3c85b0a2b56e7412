import type { Page } from '@playwright/test'
import { eventsOf, expect, test } from './steps/fixtures'
import { selectedTab, tabBar } from './steps/tabBar'

type Answer = { data: unknown }

const withoutLists = (_name: string, value: unknown) => (Array.isArray(value) ? {} : value)

/** Changes what the service answers to reads, until the returned function is called. */
async function distort(page: Page, path: RegExp, change: (answer: Answer) => unknown) {
  let isOver = false
  await page.route(path, async route => {
    if (isOver || route.request().method() !== 'GET') return route.fallback()
    const response = await route.fetch()
    await route.fulfill({ response, json: change(await response.json()) })
  })
  return () => void (isOver = true)
}

test('answers without sense in place of every list take no tab away, and are asked for again', async ({
  app,
}) => {
  const page = await app.open({ path: '/return.html', signedInAs: 'trader@example.com' })
  const makeSense = await distort(page, /\/v3\//, answer =>
    JSON.parse(JSON.stringify(answer, withoutLists)),
  )
  await page.goto('/')
  for (const name of ['Portfolio', 'Timeline', 'Copy Trading', 'Account', 'Leaderboard']) {
    await tabBar(page).getByRole('tab', { name }).click()
    await expect(page.getByText('Try Again').filter({ visible: true }).first()).toBeVisible()
  }
  expect(await eventsOf(page)).not.toContain('(error) screen')

  makeSense()
  await expect(page.getByText('HarbourLeader').filter({ visible: true }).first()).toBeVisible()
})

test('a screen that an answer has taken down asks for another one', async ({ app }) => {
  const page = await app.open({ path: '/return.html', signedInAs: 'trader@example.com' })
  const makeSense = await distort(page, /\/v3\/rank/, answer => ({
    ...answer,
    data: [{ name: {} }],
  }))
  await page.goto('/')
  const tryAgain = page.getByRole('button', { name: 'Try Again' })
  await tryAgain.click()
  await expect(tryAgain).toBeVisible()
  makeSense()
  await tryAgain.click()
  await expect(tabBar(page)).toBeVisible()
})

test('what only works in the background takes nothing else down', async ({ app }) => {
  const page = await app.open({ path: '/return.html', signedInAs: 'trader@example.com' })
  // Its ids are sorted there, and such a one can't be made a text.
  await distort(page, /\/v3\/user\/profile\/1/, ({ data }) => ({
    status: 200,
    data: { ...(data as object), key_summary: [{ key_id: { toString: 0 } }, { key_id: 'a' }] },
  }))
  await page.goto('/')
  await expect.poll(() => eventsOf(page)).toContain('(error) initializer')
  await tabBar(page).getByRole('tab', { name: 'Timeline' }).click()
  await expect(selectedTab(page, 'Timeline')).toBeVisible()
})
