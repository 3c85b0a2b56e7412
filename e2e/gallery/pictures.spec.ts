import { expect, test, traceOf } from '../steps/fixtures'
import { showSystemBar } from '../steps/systemBar'

test('the viewer turns its pictures by keys, mouse and finger, and closes once', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelImageViewer', width: 1000 })
  const viewer = page.getByRole('dialog', { name: 'Picture viewer' })
  const closed = page.getByTestId('gallery-log').getByText('onRequestClose')
  const show = page.getByRole('button', { name: 'Show four pictures' })

  await show.click()
  await expect(viewer.getByText('1 / 4')).toBeVisible()
  await expect(viewer.locator('img').first()).toBeVisible()
  await page.keyboard.press('ArrowRight')
  await expect(viewer.getByText('2 / 4')).toBeVisible()
  await page.mouse.move(900, 400)
  await page.mouse.down()
  await page.mouse.move(100, 400, { steps: 10 })
  await page.mouse.up()
  await expect(viewer.getByText('3 / 4')).toBeVisible()
  await page.touchscreen.tap(990, 400)
  await expect(viewer.getByText('4 / 4')).toBeVisible()

  await page.keyboard.press('Escape')
  await expect(viewer).toHaveCount(0)
  await expect(closed).toHaveCount(1)
  await show.click()
  await expect(viewer.getByText('1 / 4')).toBeVisible()
  await viewer.getByRole('button', { name: 'Close' }).tap()
  await expect(viewer).toHaveCount(0)
  await expect(closed).toHaveCount(2)
})

test("the viewer's counter stands above the system's own bar", async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelImageViewer?bare' })
  await showSystemBar(page, 48)
  await page.getByRole('button', { name: 'Show four pictures' }).click()
  await expect
    .poll(async () => (await page.getByText('1 / 4').boundingBox())?.y)
    .toBeLessThan(844 - 48 - 28)
})

test("a user's picture opens over the full screen, the drawing for one without doesn't", async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelThumbnail' })
  const pictures = page.getByRole('button', { name: 'Enlarge picture' })
  await expect(pictures).toHaveCount(1)
  await pictures.click()
  await expect(page.getByRole('dialog').locator('img')).toBeVisible()
  const opened = (await traceOf(page, 'track')).filter(([name]) =>
    String(name).endsWith('profile__open_thumbnail'),
  )
  expect(opened).toEqual([
    [
      '(action) profile__open_thumbnail',
      {
        user_id: '7',
        thumbnail: expect.stringContaining('avatars/sora.svg?type=webp&width=800'),
        is_thumbnail_exist: true,
      },
    ],
  ])
})

test('a logo that failed gives way to the one of another address', async ({ app }) => {
  const page = await app.open({ path: '/gallery/MarketSymbol' })
  const logos = page.getByTestId('gallery-page').locator('img')
  await expect(logos).toHaveCount(2)
  await page.getByRole('button', { name: 'Another address' }).click()
  await expect(logos).toHaveCount(3)
})
