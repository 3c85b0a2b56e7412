import type { Page } from '@playwright/test'
import { MainTabs, SCREEN, type TabName } from '@/app/routes'
import { deadLinks, links, messageData, pushes, turnedLink } from '../src/testing/fromOutside'
import { eventsOf, expect, test, traceOf, type App } from './steps/fixtures'
import { openScreen } from './steps/followLink'
import { userOf } from './steps/userOf'

const tabs: TabName[] = Object.values(MainTabs)

/** The screen in view, as monitoring is told of it, and the selected tab. */
async function place(page: Page) {
  const selected = await page
    .getByRole('tab')
    .evaluateAll(all => all.findIndex(tab => tab.ariaSelected === 'true'))
  return { screen: (await traceOf(page, 'trackView')).at(-1)?.[0], tab: tabs[selected] }
}

const start = { screen: SCREEN.ProfileMine, tab: MainTabs.Profile }

async function openAsBoth(app: App) {
  const page = await app.open({ signedInAs: ['trader@example.com', 'second@example.com'] })
  // The service refuses a bot that isn't theirs, and the screen would close before it is seen.
  await page.route('**/v3/copier/info/*', () => {})
  return page
}

/** Starts over in the profile tab: no other tab has been opened then. */
async function startOver(app: App, page: Page) {
  await app.push({ data: { kind: 'orders.buy', user_id: '2', account_id: '2' }, opened: true })
  await expect.poll(() => place(page)).toEqual(start)
}

test('a tapped notification opens what it is about, as the account that it is for', async ({
  app,
}) => {
  const page = await openAsBoth(app)
  for (const [kind, , screen, , tab = start.tab] of pushes) {
    await startOver(app, page)
    await app.push({ data: { ...messageData, kind, account_id: '2' }, opened: true })
    await expect.poll(() => place(page), kind).toEqual({ screen, tab })
  }
  expect((await app.requests('/v3/me')).map(userOf).at(-1)).toBe('2')
})

test('a tap is acted on once, however often the user comes back', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await app.push({ data: { kind: 'post', post_id: '7', account_id: '1' }, opened: true })
  await expect.poll(() => place(page)).toMatchObject({ screen: SCREEN.Post })
  await app.push({ data: { kind: 'deposit', account_id: '1' }, opened: true })
  await expect.poll(() => place(page)).toMatchObject({ screen: SCREEN.NotificationList })
  const taps = (await eventsOf(page)).filter(name => name === '(action) push_notification__clicked')
  expect(taps).toHaveLength(2)
})

test('a question is withdrawn when a tap leads elsewhere', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByText('Sign Out', { exact: true }).click()
  const question = page.getByText('Are you sure you want to sign out?')
  await expect(question).toBeVisible()
  await app.push({ data: { kind: 'post', post_id: '7', account_id: '1' }, opened: true })
  await expect.poll(() => place(page)).toMatchObject({ screen: SCREEN.Post })
  await expect(question).toHaveCount(0)
  expect(await app.requests('/v3/logout')).toHaveLength(0)
})

test('a message that arrives while the app is in front is shown, and opens when it is pressed', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const data = { kind: 'post', post_id: '7', account_id: '1', title: 'New post', short_title: 'Hi' }
  await app.push({ data })
  const notification = page.getByRole('button', { name: 'New post' })
  await notification.click()
  await expect.poll(() => place(page)).toMatchObject({ screen: SCREEN.Post })
  await expect(notification).toHaveCount(0)
})

test('a link opens its screen, whichever tab is in view', async ({ app }) => {
  const page = await openAsBoth(app)
  for (const [link, screen, , tab = start.tab] of links(`${app.service}/web`, '2')) {
    await startOver(app, page)
    await app.follow(page, link)
    // The settings of a widget lie above the tabs.
    const inView = screen === SCREEN.WidgetSettings ? undefined : tab
    await expect.poll(() => place(page), link).toEqual({ screen, tab: inView })
  }
})

test('a link that starts the app is followed, and is gone from the address bar', async ({
  app,
}) => {
  const link = encodeURIComponent('qor://x?link=copy_leader&id=7')
  const page = await app.open({ path: `/?link=${link}`, signedInAs: 'trader@example.com' })
  const there = { screen: SCREEN.CopyLeader, tab: MainTabs.CopyTrading }
  await expect.poll(() => place(page)).toEqual(there)
  await page.reload()
  await expect.poll(() => place(page)).toMatchObject({ tab: MainTabs.Leaderboard })
})

test('two links one right after the other open both screens, the second above the first', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  // The first screen is still on its way when the second is asked for.
  await page.route(/__common-/, async route => {
    await page.waitForTimeout(1000)
    await route.continue()
  })
  const ownScript = page.waitForResponse(/PostContainer-/)
  await page.goto(`/?link=${encodeURIComponent('qor://x?link=post&id=7')}`)
  await (await ownScript).finished()
  await app.follow(page, 'qor://x?link=post&id=busy')
  await expect(page.getByText('Ask me anything')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByText('What I learned from 300 days of being copied')).toBeVisible()
})

test('a tab that answers too late does not follow a link that has started the app', async ({
  app,
}) => {
  const busy = await app.open()
  const context = busy.context()
  await context.route('**/busy', route => route.fulfill({ contentType: 'text/html', body: '' }))
  await busy.goto('/busy')
  const followed = busy.evaluate(
    () =>
      new Promise<string[]>(resolve => {
        const links: string[] = []
        const channel = new BroadcastChannel('quillorn-links')
        channel.onmessage = ({ data: { kind, offer, link } }) => {
          if (kind === 'link') links.push(link)
          if (kind !== 'offer') return
          setTimeout(() => channel.postMessage({ kind: 'taken', offer, tab: 'busy' }), 400)
          setTimeout(() => resolve(links), 800)
        }
      }),
  )
  await context.route(/\/\?link=/, async route => {
    await followed
    await route.continue()
  })
  const page = await context.newPage()
  await page.goto(`/return.html?link=${encodeURIComponent('qor://x?link=profile&id=7')}`)
  expect(await followed).toEqual([])
  await page.waitForURL('/')
  await expect.poll(() => place(page)).toMatchObject({ screen: SCREEN.ProfileOther })
})

test('a made-up link does nothing', async ({ app }) => {
  const page = await app.open({ signedInAs: ['trader@example.com', 'second@example.com'] })
  await startOver(app, page)
  await page.waitForLoadState('networkidle')
  await app.call('DELETE', '/__sandbox/requests')
  for (const link of deadLinks(`${app.service}/web`)) if (link) await app.follow(page, link)
  expect(await place(page)).toEqual(start)
  expect(page.context().pages()).toEqual([page])
  expect((await app.requests()).filter(({ method }) => method === 'POST')).toEqual([])
})

test('what a screen has opened over itself goes when a link opens another screen', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const leave = async () => {
    await expect(page.getByRole('dialog')).toBeVisible()
    await openScreen(page, 'InvoiceList')
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
  await openScreen(page, 'LeaderSelectKey')
  await page.getByRole('button', { name: 'Next' }).click()
  await leave()
  for (const opener of ['Enlarge picture', 'Hold Average']) {
    await openScreen(page, 'ProfileOther&id=5')
    await page.getByRole('button', { name: opener }).last().click()
    await leave()
  }
})

test('a link in a post reads as the address that it opens', async ({ app }) => {
  const page = await app.open()
  await page.route('**/v3/post/7', async route => {
    const answer = await (await route.fetch()).json()
    await route.fulfill({ json: { ...answer, data: { ...answer.data, content: turnedLink.post } } })
  })
  await openScreen(page, 'Post&id=7')
  const link = page.getByText(turnedLink.address, { exact: true })
  await expect(link).toBeVisible()
  const read = await link.evaluate(({ firstChild }) => {
    const letters = [...firstChild!.textContent!].map((letter, at) => {
      const range = document.createRange()
      range.setStart(firstChild!, at)
      range.setEnd(firstChild!, at + 1)
      const { top, left } = range.getBoundingClientRect()
      return { letter, top, left }
    })
    letters.sort((a, b) => a.top - b.top || a.left - b.left)
    return letters.map(({ letter }) => letter).join('')
  })
  expect(read).toBe(turnedLink.address)
})
