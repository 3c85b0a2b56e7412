import { button, heading } from './steps/find'
import { expect, test } from './steps/fixtures'
import { tabBar } from './steps/tabBar'

test('a computer shows the app in a window of its own, as wide as a phone', async ({
  app,
  page,
  servers,
}) => {
  await page.setViewportSize({ width: 1440, height: 900 })
  await page.goto(`${servers.origin}/?link=${encodeURIComponent('qor://x?link=post&id=7')}`)
  const post = page.frameLocator('iframe').getByText('What I learned from 300 days')
  await expect(post).toBeVisible()
  await expect(page).toHaveTitle('Post')
  expect((await page.locator('iframe').boundingBox())?.width).toBe(430)
  expect(await app.requests('/v3/boot')).toHaveLength(1)

  // Keys reach the app, also after a press beside it.
  await page.mouse.click(100, 400)
  await page.keyboard.press('Escape')
  await expect(page).toHaveTitle('Leaderboard')

  // The link isn't followed once more.
  await page.reload()
  await expect(post).toHaveCount(0)
  await expect(page).toHaveTitle('Leaderboard')
})

test('the page stays where it is when something is brought into view', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await tabBar(page).getByRole('tab', { name: 'Account' }).click()
  // The room for its number reaches over the edge.
  await expect(button(page, /^Notifications, \d+ unread/)).toBeVisible()
  const title = heading(page, 'Account')
  const left = async () => (await title.boundingBox())?.x
  const before = await left()
  await title.evaluate(node => node.scrollIntoView({ inline: 'start' }))
  await expect.poll(left).toBe(before)
})
