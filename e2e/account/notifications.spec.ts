import type { Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { closeAlert } from '../steps/closeAlert'
import { drag } from '../steps/drag'
import { heading } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { returnLater } from '../steps/returnLater'
import { userOf } from '../steps/userOf'

const openList = async (page: Page) => {
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByLabel(/^Notifications/).click()
  await expect(heading(page, 'New')).toBeVisible()
}
const row = (page: Page, text: string | RegExp) =>
  page.getByRole('button').filter({ hasText: text })
const unread = (page: Page, text: string) =>
  row(page, text).first().getByRole('img', { name: 'Unread', exact: true })
/** The rows far from what is in view aren't there yet. */
async function scrollTo(page: Page, way: 1 | -1, text: string) {
  await page.mouse.move(200, 500)
  await expect(async () => {
    await page.mouse.wheel(0, way * 600)
    await expect(row(page, text)).toBeInViewport({ timeout: 300 })
  }).toPass()
}
const readAll = (page: Page) => page.getByRole('link', { name: 'Mark all as read' })
const bell = (page: Page, unread: number) =>
  page.getByLabel(unread ? `Notifications, ${unread} unread` : 'Notifications', { exact: true })
const back = (page: Page) => page.getByRole('link', { name: 'Account, back' }).click()

test('a notification stays read wherever the list is scrolled to, and the bell agrees', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openList(page)
  await expect(
    row(page, /(Bought|Sold) [\d.,]+ [A-Z]+ at \$[\d.,]+ on [A-Z]/).first(),
  ).toBeVisible()
  const news = 'Quillorn will be updated on Sunday'
  await expect(unread(page, news)).toBeVisible()
  await row(page, news).click()
  await expect(unread(page, news)).toBeHidden()
  // A read one has nothing more to send.
  await row(page, news).click()

  await scrollTo(page, 1, 'Your payment has been processed.')
  await scrollTo(page, -1, 'liked your comment.')
  await row(page, 'liked your comment.').click()
  await closeAlert(page, 'An unexpected server error has occurred.')
  await expect(unread(page, 'liked your comment.')).toBeVisible()

  await scrollTo(page, -1, news)
  await expect(unread(page, news)).toBeHidden()
  // The newest stand above it.
  await page.mouse.wheel(0, -9000)
  await expect(unread(page, 'commented on your post')).toBeVisible()
  expect(await app.requests('/v3/notification/n1-1')).toHaveLength(1)
  await back(page)
  await expect(bell(page, 14)).toBeVisible()
})

test('all notifications are marked as read at once, which is told when it fails', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openList(page)
  const path = '/v3/notifications'
  await app.fault({ path, envelope: { status: 5000, error: 'Not now.' } })
  await readAll(page).click()
  await closeAlert(page, 'Not now.')
  await expect(unread(page, 'commented on your post')).toBeVisible()

  await app.fault({ path, loseAnswer: true })
  await readAll(page).click()
  await expect(unread(page, 'commented on your post')).toBeHidden()
  await expect(row(page, 'commented on your post').first()).toBeVisible()
  await back(page)
  await expect(bell(page, 0)).toBeVisible()
})

test('the bell counts anew when it comes into view a minute later, and with a pull', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await page.clock.install()
  const account = page.getByRole('tab', { name: 'Account' })
  const readElsewhere = (id: string) => callElsewhere(app, 'POST', `/v3/notification/${id}`)
  await account.click()
  await expect(bell(page, 15)).toBeVisible()
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  await readElsewhere('n1-1')
  await page.clock.runFor(61_000)
  await account.click()
  await expect(bell(page, 14)).toBeVisible()

  await readElsewhere('n1-4')
  await drag(page, page.getByRole('button', { name: 'My Portfolio' }), 0, 200)
  await expect(bell(page, 13)).toBeVisible()
})

test('a link to another account leaves the notification read for the one that it belongs to', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: ['trader@example.com', 'second@example.com'] })
  await openList(page)
  await scrollTo(page, 1, 'Bought 0.05 BTC')
  await row(page, 'Bought 0.05 BTC').click()
  await expect(page.getByText('SecondAccount').filter({ visible: true }).first()).toBeVisible()
  await expect.poll(() => app.requests('/v3/notification/n1-4')).toHaveLength(1)
  expect((await app.requests('/v3/notification/n1-4')).map(userOf)).toEqual(['1'])
})

test('a tapped push message loads the list that is open once more', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openList(page)
  await app.call('DELETE', '/__sandbox/requests')
  await app.fault({ path: '/v3/notification', http: 500, times: 0 })
  await app.push({ title: 'Deposit', data: { kind: 'deposit', account_id: '1' }, opened: true })
  await expect.poll(() => app.requests('/v3/notification')).not.toEqual([])
  // What was there stays.
  await expect(row(page, 'commented on your post').first()).toBeVisible()
})

test('whoever takes up the open list a day later reads nothing of "Just now"', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openList(page)
  await expect(row(page, 'Just now')).toBeVisible()
  await app.call('DELETE', '/__sandbox/requests')
  await returnLater(page, 26)
  await expect(heading(page, 'New')).toBeHidden()
  await expect(row(page, 'started following you.').first()).not.toHaveText(/now|ago/)
  await expect.poll(() => app.requests('/v3/notification')).toHaveLength(1)
})
