/*
 * Checks how the app starts: with the guide or the tabs, by a link, with developer settings
 * stored, and with a service that fails. Whatever the start, it has to end at the tabs. What the
 * app sends along with its first request is checked too, over two starts.
 */
import { drag } from './steps/drag'
import { button } from './steps/find'
import { expect, password, test } from './steps/fixtures'
import { enterEmail, expectLeaderboardOf } from './steps/login'
import { tabBar } from './steps/tabBar'
import { tapTwice } from './steps/tapTwice'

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
  // A ratio of 1 asks for the whole text to be in view, so a page that is still sliding in doesn't
  // pass yet.
  await expect(page.getByText('on the Leaderboard')).toBeInViewport({ ratio: 1 })
  await next.click()
  await expect(second).toBeInViewport({ ratio: 1 })
  // The second tap of a slow finger doesn't end the guide at its last page.
  await tapTwice(next, 400)
  await expect(start).toBeVisible()
  const third = page.getByText('with Copy Trading')
  await expect(third).toBeInViewport({ ratio: 1 })
  // Dragging to the right goes back a page, so the guide can be moved by hand as well as by its
  // button.
  await drag(page, third, 250, 0)
  await expect(second).toBeInViewport({ ratio: 1 })
  await next.click()
  await start.click()
  await expect(tabBar(page)).toBeVisible()
  // A reload keeps what the browser has stored, so it stands for a later launch.
  await page.reload()
  await expect(tabBar(page)).toBeVisible()
})

test('the guide can be closed on its first page', async ({ app }) => {
  const page = await app.open({ isFirstLaunch: true })
  await page.getByRole('button', { name: 'Close' }).click()
  await expect(tabBar(page)).toBeVisible()
})

test('whom a link takes past the guide finds the tabs, also after signing in', async ({ app }) => {
  const page = await app.open({ link: 'qor://x?link=post&id=7', isFirstLaunch: true })
  await expect(tabBar(page)).toBeVisible()
  // A like needs an account, which takes somebody who came by a link to the sign-in.
  await page.getByRole('button', { name: /^Like/ }).last().click()
  await enterEmail(page, 'trader@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await button(page, 'Sign in').click()
  await expectLeaderboardOf(app, page, '1')
  await expect(page.getByRole('heading', { name: 'Leaderboard', exact: true })).toBeVisible()
  // After signing in, the leaderboard is a fresh beginning, with no way back to the post or the
  // guide.
  await expect(page.getByRole('link', { name: /back$/ })).toHaveCount(0)
})

test('every request names the device, which is the same at each start, the language and the app', async ({
  app,
}) => {
  const page = await app.open({ language: 'ko' })
  // Waits until exactly as many boot requests have come as there were starts, then takes the last:
  // for start 2 that is index 1. One request too many in a single start would fail here.
  const startHeaders = async (start: number) => {
    await expect.poll(async () => (await app.requests('/v3/boot')).length).toBe(start)
    return (await app.requests('/v3/boot'))[start - 1]?.headers
  }
  const first = await startHeaders(1)
  // The value of 'unique-id' isn't known beforehand. It only has to be there, and is compared with
  // that of the next start below.
  expect(first).toMatchObject({
    'unique-id': expect.stringMatching(/./),
    language: 'ko',
    'display-language': 'ko',
    source: 'android',
    'mobile-os': 'android',
    'app-version': '1.0.0',
  })
  await page.reload()
  expect(await startHeaders(2)).toMatchObject({ 'unique-id': first?.['unique-id'] })
})

// The last row shows that the other settings count for nothing without DEVELOPER_MODE.
for (const [stored, shown] of [
  [['DEVELOPER_MODE'], ['Developer Settings']],
  [
    ['DEVELOPER_MODE', 'NETWORK_LOG'],
    ['Developer Settings', 'Network Logs'],
  ],
  [['NETWORK_LOG', 'NETWORK_ERROR_WARNING'], []],
] as const) {
  test(`with ${stored.join(' and ')}, a notification leads to ${shown.join(' and ') || 'nothing'}`, async ({
    app,
  }) => {
    const page = await app.open({
      stored: Object.fromEntries(stored.map(name => [`KEY_ENABLE_${name}`, true])),
    })
    await expect(tabBar(page)).toBeVisible()
    // There has to be one notification for each text, and none at all in the last row.
    await expect(page.getByText('DEV MENU')).toHaveCount(shown.length)
    for (const text of shown) await expect(page.getByText(text)).toBeVisible()
  })
}

const answers = {
  'an error of its server': { http: 500 },
  'plain text': { text: 'Down for maintenance' },
  nothing: { drop: true },
  'a refusal': { envelope: { status: 5000 } },
} as const

for (const [name, fault] of Object.entries(answers)) {
  test(`the app opens with a service that answers ${name}`, async ({ app }) => {
    // Set before the app opens, so that its very first request already meets the fault.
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
