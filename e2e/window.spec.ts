import { expect, test } from './steps/fixtures'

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
