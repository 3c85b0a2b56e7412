import { closeDialog } from '../steps/closeAlert'
import { expect, test } from '../steps/fixtures'

test('whoever was never asked says on closing whether daily reports go on, and the start waits for that', async ({
  app,
}) => {
  const page = await app.open({
    path: '/gallery/DailyReport',
    signedInAs: 'trader@example.com',
    width: 1200,
  })
  const open = page.getByRole('button', { name: 'Latest report' })
  const report = page.getByRole('dialog').getByText('Total Value')
  const nextEvents = page.getByText(/onNextEvent/)
  const openAndClose = async () => {
    await open.click()
    await expect(report).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(report).toBeHidden()
  }

  await openAndClose()
  expect(await nextEvents.count()).toBe(0)
  await closeDialog(page, 'Would you like to keep receiving daily reports?', 'No')
  await expect(nextEvents).toHaveCount(1)
  await openAndClose()
  await closeDialog(page, 'Would you like to keep receiving daily reports?', 'Yes')
  await expect(nextEvents).toHaveCount(2)
  expect((await app.requests('/v3/edit/prefs')).map(({ body }) => body)).toEqual([
    { portfolio_msg_enabled: false },
    { portfolio_msg_enabled: true },
  ])

  const takePicture = page.getByRole('button', { name: 'Take a picture' })
  await takePicture.click()
  const picture = page.locator('img[src^="blob:"]')
  await expect(picture).toBeVisible()
  // As wide as the card, and as high as all of it.
  const shape = await picture.evaluate((image: HTMLImageElement) => [
    image.naturalWidth / devicePixelRatio,
    image.naturalHeight > image.naturalWidth / 2,
  ])
  expect(shape).toEqual([450, true])
})
