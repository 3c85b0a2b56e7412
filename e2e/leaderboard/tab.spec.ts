import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, password, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { enterEmail } from '../steps/login'
import { selectedTab, tabBar } from '../steps/tabBar'

const openPage = (page: Page, name: string) =>
  page.getByRole('tablist').first().getByRole('tab', { name }).click()
const title = (page: Page, name: string) =>
  page.getByRole('heading', { level: 1, name, exact: true })

/** The names on the page in view, from the top: the others stand beside it. */
const namesInView = (page: Page) =>
  page.getByRole('link').evaluateAll(links =>
    links
      .filter(link => {
        const { left, top, width } = link.getBoundingClientRect()
        return width > 0 && left >= 0 && left < innerWidth && top >= 0 && top < innerHeight
      })
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .map(link => link.textContent)
      .join(),
  )

test('a guest looks at every page, and signs in to take part', async ({ app }) => {
  const page = await app.open()
  const expectLogin = async () => {
    await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible()
    await page.keyboard.press('Escape')
  }
  for (const [pill, heading, trader] of [
    ['HOT', 'HOT 🔥', 'RisingTide'],
    ['Copy', 'Copy Leaders', 'HarbourLeader'],
    ['League', 'League', 'raka_putra'],
    ['All', 'Main Leaderboard', 'Captain_Marlo'],
  ] as const) {
    await openPage(page, pill)
    await expect(title(page, heading)).toBeVisible()
    await expect.poll(() => namesInView(page)).toContain(trader)
  }

  await openPage(page, 'Mine+')
  await expectLogin()
  await page.getByRole('button', { name: 'Follow Captain_Marlo' }).last().click()
  await expectLogin()
  await openPage(page, 'League')
  await page.getByRole('button', { name: 'Join now' }).last().click()
  await expectLogin()
  await expect(title(page, 'League')).toBeVisible()
})

test('whoever may not join a league is told why', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const join = page.getByRole('button', { name: 'Join now' }).first()
  const alert = page.getByRole('dialog')
  await openPage(page, 'League')
  await page.getByRole('combobox', { name: 'All Leagues' }).click()
  await alert.getByRole('button', { name: 'Gate.io Launch League' }).click()
  await expect(alert).toHaveCount(0)

  const refused = (status: number, error = 'Not today') => ({ envelope: { status, error } })
  for (const [answer, reason] of [
    [refused(5040), 'Registration period has ended.'],
    [refused(5041), 'Minimum balance requirement not met.'],
    [refused(5042), 'You were removed from the League.'],
    [refused(5028), 'Not today'],
    [{ http: 500 }, 'An unexpected server error has occurred.'],
    [refused(5099, ''), 'Nothing was changed.'],
    [undefined, 'Connect with Gate.io to join this League!'],
  ] as const) {
    if (answer) await app.fault({ path: '/v3/ljoin', ...answer })
    await expect(join).not.toHaveAttribute('aria-busy', 'true')
    await join.click()
    await closeAlert(page, reason)
  }
  await expect(title(page, 'Exchanges')).toBeVisible()
})

test('whoever has gone on reads a late refusal, and stays where they are', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openPage(page, 'League')
  const letThrough = await holdAnswer(page, '/ljoin')
  await app.fault({ path: '/v3/ljoin', envelope: { status: 5039, error: '' } })
  await button(page, 'Next').filter({ visible: true }).last().click()
  await button(page, 'Join now').filter({ visible: true }).first().click()
  await tabBar(page).getByRole('tab', { name: 'Timeline' }).click()
  letThrough()
  await closeAlert(page, 'to join this League!')
  await expect(selectedTab(page, 'Timeline')).toBeVisible()
  await expect(title(page, 'Exchanges')).toHaveCount(0)
})

test('what stands below the own row stays in its place while that is awaited', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const own = page.getByRole('link', { name: /^TOP/ })
  const placeBelow = async () =>
    (await page.getByRole('heading', { level: 2, name: 'HOT' }).boundingBox())?.y
  // Which banner stands above the row, if any, is left to chance.
  await changeData(page, '/events?*', () => [])
  await page.reload()
  await expect(own).toBeVisible()
  const place = await placeBelow()

  const letThrough = await holdAnswer(page, '/user/profile/1')
  await page.reload()
  await expect.poll(placeBelow).toBe(place)
  await expect(own).toHaveCount(0)
  letThrough()
  await expect(own).toBeVisible()
  expect(await placeBelow()).toBe(place)
})

test('while one league is being joined, the next one can be', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const inView = (name: string) => button(page, name).filter({ visible: true })
  await openPage(page, 'League')
  await inView('Next').last().click()
  const letThrough = await holdAnswer(page, '/ljoin')
  await inView('Join now').first().click()
  await expect(inView('Join now').first()).toHaveAttribute('aria-busy', 'true')
  await inView('Next').last().click()
  await expect(page.getByText('Night Owls').filter({ visible: true })).toBeVisible()
  await expect(inView('Join now').first()).toHaveAttribute('aria-busy', 'false')
  letThrough()
  await expect(page.getByText('You will now be participating in the Open Cup.')).toBeVisible()
})

test('Mine+ and All keep a filter each, also over a restart', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const filters = page.getByRole('combobox', { name: /^(Profit|Balance)/ })
  for (const [name, filter, choice] of [
    ['Mine+', filters.first(), 'Balance'],
    ['All', filters.last(), '30 Days'],
  ] as const) {
    await openPage(page, name)
    await expect(filter).toHaveText('Profit - All')
    await filter.click()
    await page.getByRole('radio', { name: choice }).click()
    await page.getByRole('button', { name: 'Confirm' }).click()
    await expect(filter).toContainText(choice)
  }

  await page.reload()
  await openPage(page, 'All')
  await expect(filters.last()).toHaveText('Profit - 30 Days')
  await openPage(page, 'Mine+')
  await expect(filters.first()).toHaveText('Balance')
  const asked = (await app.requests()).map(({ url }) => url)
  expect(asked).toContain('/v3/frank/1?r=1000&so=balance')
  expect(asked).toContain('/v3/rank?r=30&o=0&e=')
})

test('a ranking goes on as it is read, one page after the other', async ({ app }) => {
  const page = await app.open()
  const pages = async () =>
    (await app.requests('/v3/rank'))
      .map(({ url }) => /r=1000&o=(\d+)&e=$/.exec(url)?.[1])
      .filter(offset => offset && offset !== '0')
  await openPage(page, 'All')
  await expect.poll(() => namesInView(page)).toContain('RisingTide')
  expect(await pages()).toEqual([])

  await page.mouse.move(200, 500)
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 1500)
      // What has been read is loaded again from time to time.
      return [...new Set(await pages())].slice(0, 2)
    })
    .toEqual(['50', '100'])

  // Whoever signs in on the way goes on from there.
  await page.waitForLoadState('networkidle')
  const topRow = async () => (await namesInView(page)).split(',')[0]
  const place = await topRow()
  await app.call('DELETE', '/__sandbox/requests')
  await openScreen(page, 'Login')
  await enterEmail(page, 'second@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await page.keyboard.press('Enter')
  await expect.poll(pages).toContain('100')
  await expect.poll(topRow).toBe(place)
})

test('back and the tab itself lead up a page, and from its top to the home page', async ({
  app,
}) => {
  const page = await app.open()
  const first = 'Captain_Marlo'
  const home = tabBar(page).getByRole('tab', { name: 'Leaderboard' })
  for (const goUp of [() => page.keyboard.press('Escape'), () => home.click()]) {
    await openPage(page, 'All')
    await expect.poll(() => namesInView(page)).toContain(first)
    await page.mouse.move(200, 500)
    await page.mouse.wheel(0, 1500)
    await expect.poll(() => namesInView(page)).not.toContain(first)

    await goUp()
    await expect.poll(() => namesInView(page)).toContain(first)
    await expect(title(page, 'Main Leaderboard')).toBeVisible()
    // Until the page has come to rest, there is still a way up.
    await expect(async () => {
      await goUp()
      await expect(title(page, 'Leaderboard')).toBeVisible({ timeout: 1000 })
    }).toPass()
  }
})
