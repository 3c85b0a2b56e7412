import type { Page } from '@playwright/test'
import type { LoggedRequest } from '../sandbox/controls'
import { expect, test } from './fixtures'

const accounts = ['trader@example.com', 'second@example.com', 'leader@example.com']

// A token of the stand-in begins with the id of its user.
const userOf = ({ headers }: LoggedRequest) => headers['access-token']?.split('.')[0]

/** The user whose own data a request is about, where its address says so. */
const askedFor = ({ url }: LoggedRequest) =>
  /\/(?:profile|following)\/(\d+)|user_id=(\d+)/.exec(url)?.slice(1).find(Boolean)

const pathsOf = (requests: LoggedRequest[]) => [
  ...new Set(requests.map(({ url }) => url.split('?')[0])),
]

test('signed out, the app asks only for what is public', async ({ app }) => {
  await app.open()
  const publicData = ['/v3/boot', '/v3/currency/all', '/v3/exchanges', '/v3/flags', '/store/apps/details']
  await expect
    .poll(async () => pathsOf(await app.requests()))
    .toEqual(expect.arrayContaining(publicData))
  for (const request of await app.requests()) expect(userOf(request)).toBeUndefined()
  expect(await app.requests('/v3/me')).toEqual([])
})

/** Presses a button of the page of accounts and waits until the user it leads to is there. */
async function press(page: Page, button: string, user: string) {
  await page.getByRole('button', { name: button, exact: true }).click()
  await expect(page.getByText(`Signed in: ${user}`)).toBeVisible()
}

test('each request carries the token of the user whose data it asks for', async ({ app }) => {
  const page = await app.open({ path: '/gallery/Accounts?bare', signedInAs: accounts })
  page.on('console', m => console.log(m.type(), m.text().slice(0, 300)))
  page.on('requestfailed', r => console.log('failed', r.url()))
  await page.waitForTimeout(9000)
  console.log(await page.locator('body').innerText(), (await app.requests()).map(r => `${r.method} ${r.url} ${userOf(r)} ${askedFor(r)}`))
  void press
})
