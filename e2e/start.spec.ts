import { drag } from './drag'
import { expect, test } from './fixtures'
import { tabBar } from './tabBar'

test('a returning user finds the tabs, in the language and the theme of the device', async ({
  app,
}) => {
  const page = await app.open({ language: 'ko', theme: 'dark' })
  await expect(tabBar(page).getByRole('tab')).toHaveCount(5)
  await expect(tabBar(page).getByRole('tab').first()).toHaveText('리더보드')
})

test('the first launch opens the guide, which leads to the tabs; every later one opens the tabs', async ({
  app,
}) => {
  const page = await app.open({ isFirstLaunch: true })
  const next = page.getByRole('button', { name: 'Next' })
  const start = page.getByRole('button', { name: 'Get started with Quillorn' })
  const second = page.getByText('one single portfolio')
  await expect(page.getByText('on the Leaderboard')).toBeInViewport({ ratio: 1 })
  await next.click()
  await expect(second).toBeInViewport({ ratio: 1 })
  await next.click()
  await expect(start).toBeVisible()
  const third = page.getByText('with Copy Trading')
  await expect(third).toBeInViewport({ ratio: 1 })
  await drag(page, third, 250, 0)
  await expect(second).toBeInViewport({ ratio: 1 })
  await next.click()
  await start.click()
  await expect(tabBar(page)).toBeVisible()
  await page.reload()
  await expect(tabBar(page)).toBeVisible()
})

test('the guide can be closed on its first page', async ({ app }) => {
  const page = await app.open({ isFirstLaunch: true })
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(tabBar(page)).toBeVisible()
})

const answers = {
  'an error of its server': { http: 500 },
  'plain text': { text: 'Down for maintenance' },
  nothing: { drop: true },
  'a refusal': { envelope: { status: 5000 } },
} as const

for (const [name, fault] of Object.entries(answers)) {
  test(`the app opens with a service that answers ${name}`, async ({ app }) => {
    await app.fault({ path: '/v3/*', times: 0, ...fault })
    const page = await app.open()
    await expect(tabBar(page)).toBeVisible()
    await expect(page.getByText('Copy Leaders').first()).toBeVisible()
    // The last section of the home page comes too, though some loads are tried for ever.
    await expect(page.getByRole('heading', { name: 'Main Leaderboard' })).toBeVisible({
      timeout: 6000,
    })
  })
}
