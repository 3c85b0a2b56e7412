import type { LoggedRequest } from '../sandbox/controls'
import { button } from './steps/find'
import { expect, test } from './steps/fixtures'
import { openSwitcher } from './steps/openSwitcher'
import { userOf } from './steps/userOf'

const accounts = ['trader@example.com', 'second@example.com', 'leader@example.com']

/** The user whose own data a request is about, where its address says so. */
const askedFor = ({ url }: LoggedRequest) =>
  /\/(?:profile|following)\/(\d+)|user_id=(\d+)/.exec(url)?.slice(1).find(Boolean)

const pathsOf = (requests: LoggedRequest[]) => [
  ...new Set(requests.map(({ url }) => url.split('?')[0])),
]

test('signed out, the app asks only for what is public', async ({ app }) => {
  await app.open()
  const publicData = [
    '/v3/boot',
    '/v3/currency/all',
    '/v3/exchanges',
    '/v3/flags',
    '/store/apps/details',
  ]
  await expect
    .poll(async () => pathsOf(await app.requests()))
    .toEqual(expect.arrayContaining(publicData))
  const ofAUser =
    /^\/v3\/(me|point|user|ban|following|frank|leader|copyleader\/me|copier|notifications)\b/
  for (const request of await app.requests()) {
    expect(userOf(request)).toBeUndefined()
    expect(request.url).not.toMatch(ofAUser)
  }
})

// What is pressed on the page of accounts, and who is signed in by then.
const orders: [button: string, user: string][][] = [
  [
    ['Sign out', '2'],
    ['Sign out', '5'],
    ['Sign out', 'nobody'],
  ],
  [
    ['Account 5', '5'],
    ['Sign out', '1'],
    ['Account 2', '2'],
    ['Sign out', '1'],
    ['Sign out', 'nobody'],
  ],
  [
    ['Account 2', '2'],
    ['Account 1', '1'],
    ['Account 2', '2'],
    ['Sign out of all', 'nobody'],
  ],
]
for (const steps of orders) {
  const order = steps.map(([name]) => name).join(', ')
  test(`each request carries the token of its own user: ${order}`, async ({ app }) => {
    const page = await app.open({ path: '/gallery/Accounts?bare', signedInAs: accounts })
    const expectSignedIn = (user: string) =>
      expect(page.getByText(`Signed in: ${user}`, { exact: true })).toBeVisible()

    await expectSignedIn('1')
    for (const [name, user] of steps) {
      await button(page, name).click()
      await expectSignedIn(user)
    }

    const requests = await app.requests()
    for (const request of requests) {
      const user = askedFor(request)
      if (user) expect(userOf(request), request.url).toBe(user)
    }
    const ended = requests.filter(({ url }) => url === '/v3/logout').map(userOf)
    expect(ended.toSorted()).toEqual(['1', '2', '5'])

    // Nobody is left: a later start asks for nothing that belongs to a user.
    await app.call('DELETE', '/__sandbox/requests')
    await page.reload()
    await expect.poll(() => app.requests('/v3/boot')).not.toEqual([])
    expect((await app.requests()).filter(userOf)).toEqual([])
  })
}

test('a restart keeps who is signed in', async ({ app }) => {
  const page = await app.open({ path: '/gallery/Accounts?bare', signedInAs: accounts })
  await page.getByRole('button', { name: 'Account 2' }).click()
  await expect(page.getByText('Signed in: 2')).toBeVisible()
  await page.reload()
  await expect(page.getByText('Signed in: 2')).toBeVisible()
  expect((await app.requests('/v3/me')).map(userOf).at(-1)).toBe('2')
})

test('losing the connection is told each time, its return never', async ({ app }) => {
  const page = await app.open()
  const alert = page.getByRole('dialog').getByText('You’re offline.', { exact: false })
  for (let time = 1; time <= 2; time += 1) {
    await page.context().setOffline(true)
    await expect(alert).toBeVisible()
    await page.getByRole('button', { name: 'Confirm' }).click()
    await expect(alert).toBeHidden()
    await page.context().setOffline(false)
    // Longer than any alert takes to come.
    await page.waitForTimeout(600)
    await expect(alert).toBeHidden()
  }
  // Whoever hasn't read it by then isn't told what is no longer true.
  await page.context().setOffline(true)
  await expect(alert).toBeVisible()
  await page.context().setOffline(false)
  await expect(alert).toBeHidden()
})

test('a start without a connection says so', async ({ app }) => {
  const page = await app.open()
  await page
    .context()
    .addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }))
  await page.reload()
  const alert = page.getByRole('dialog').getByText('You’re offline.', { exact: false })
  await expect(alert).toBeVisible()
})

test('a long press on the account tab switches accounts, and signs out of all', async ({ app }) => {
  const page = await app.open({ signedInAs: accounts.slice(0, 2) })
  const signOut = page.getByRole('button', { name: 'Sign Out (All)' })

  await openSwitcher(page)
  await expect(page.getByRole('radio', { checked: true })).toHaveText(/trader@example.com/)
  await page.getByRole('radio', { checked: false }).click()
  await expect(signOut).toBeHidden()
  await openSwitcher(page)
  await expect(page.getByRole('radio', { checked: true })).toHaveText(/second@example.com/)

  await signOut.click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await expect(page.getByRole('radio')).toHaveCount(2)
  await signOut.click()
  await button(page, 'Sign out').click()
  await expect(signOut).toBeHidden()
  expect((await app.requests('/v3/logout')).map(userOf).toSorted()).toEqual(['1', '2'])
})

test('whoever takes up the phone after the last sign-out hears nothing meant for the former user', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await page.evaluate('quillornDevice.set({ unreadCount: 3 })')
  await page.getByRole('tab', { name: 'Account' }).click()
  await expect(button(page, '3 Contact us')).toBeVisible()
  await app.push({ data: { title: 'Your deposit has arrived', account_id: '1' } })
  const notification = page.getByText('Your deposit has arrived')
  await expect(notification).toBeVisible()

  await openSwitcher(page)
  await button(page, 'Sign Out (All)').click()
  await button(page, 'Sign out').click()
  await expect(notification).toBeHidden()
  await page.getByRole('tab', { name: 'Account' }).click()
  await expect(button(page, 'Contact us')).toHaveCount(2)
})
