import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'

const open = (page: Page, tab: string) => page.getByRole('tab', { name: tab }).click()
const report = (page: Page) => page.getByRole('dialog').getByText('Total Value')

test("today's report opens from the account tab and by a link, and counts as seen", async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  // What the days before suggest isn't waited for long.
  await holdAnswer(page, '/user/earn/daily/*')
  await open(page, 'Account')
  await page.getByRole('button', { name: 'See more' }).click()
  await expect(report(page)).toBeVisible()
  // The newest notification of a report is read with it.
  await expect.poll(() => app.requests('/v3/notification/n1-recent-1')).toHaveLength(1)
  await page.keyboard.press('Escape')
  await expect(report(page)).toBeHidden()

  await app.fault({ path: '/v3/report/portfolio', http: 500 })
  for (const id of ['r1-0', 'r1-0']) {
    await app.follow(page, `qor://x?link=daily_report&id=${id}`)
    await expect(report(page)).toBeVisible()
    await expect(page.getByRole('dialog').getByText('$669.83 (+1.06%)').first()).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(report(page)).toBeHidden()
  }

  await app.follow(page, 'qor://x?link=daily_report&id=r5-0')
  await expect(page.getByRole('dialog').getByText('This data is private.')).toBeVisible()
  await expect(page.getByText('There was no change')).toHaveCount(0)
})

test("today's report becomes a picture of a post, from the feed and in the editor", async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await open(page, 'Timeline')
  const share = page.getByRole('button', { name: 'Share your daily report' })
  await app.fault({ path: '/v3/image/sign', envelope: { status: 5000, error: 'No room.' } })
  await share.click()
  await closeAlert(page, 'No room.')
  await share.click()

  const pictures = page.getByRole('button', { name: 'Delete Image' })
  await expect(pictures).toHaveCount(1)
  // "Post" waits for the picture that is still on its way.
  await app.fault({ path: '/v3/image/sign', delayMs: 1500 })
  await page.getByPlaceholder('Title (optional)').fill('My day')
  await page.getByRole('button', { name: 'Add Daily Report' }).click()
  await button(page, 'Post').click()
  await expect.poll(() => app.requests('/v3/post')).toHaveLength(1)
  const [post] = await app.requests('/v3/post')
  expect(post!.body).toMatchObject({
    title: 'My day',
    images: [/uploads/, /uploads/].map(expect.stringMatching),
  })
})

test('a report is posted from its sheet, which closes with it', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await app.follow(page, 'qor://x?link=daily_report&id=r1-1')
  await button(page, 'Share').click()
  await page.getByRole('button', { name: 'Timeline' }).click()
  await expect(page.getByRole('button', { name: 'Delete Image' })).toHaveCount(1)
  await expect(report(page)).toBeHidden()
})
