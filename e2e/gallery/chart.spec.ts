import { expect, test } from '../steps/fixtures'

const gallery = { path: '/gallery/ZelLineChart', width: 1000 }

test('the chart shows the day and the value under the finger, the mouse and the keys', async ({
  app,
}) => {
  const page = await app.open(gallery)
  const chart = page.getByRole('slider').first()
  await expect(chart).toBeVisible()
  const box = (await chart.boundingBox())!
  const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  const tooltip = page.getByRole('textbox', { includeHidden: true })
  const ticks = page.getByTestId('gallery-log').getByText('haptics tick')

  await chart.press('Home')
  await expect(tooltip.first()).toHaveValue('Mar 01, 2026 UTC')
  await expect(tooltip.nth(1)).toHaveValue('0.00%')
  await chart.press('End')
  await chart.press('ArrowLeft')
  await expect(tooltip.first()).toHaveValue('Mar 29, 2026 UTC')
  await expect(chart).toHaveAttribute('aria-valuetext', /^Mar 29, 2026 UTC, /)
  await expect(ticks).toHaveCount(1)
  await chart.blur()
  await expect(ticks).toHaveCount(2)

  await page.mouse.move(middle.x, middle.y)
  await expect(tooltip.first()).toHaveValue('Mar 16, 2026 UTC')
  await expect(tooltip.nth(1)).toHaveValue(/^\d\d\.\d\d%$/)
  await expect(ticks).toHaveCount(3)
  await page.mouse.move(5, 5)
  await expect(ticks).toHaveCount(4)

  const fingers = await page.context().newCDPSession(page)
  const touch = (type: string, x?: number) =>
    fingers.send('Input.dispatchTouchEvent', {
      type: type as 'touchStart',
      touchPoints: x === undefined ? [] : [{ x, y: middle.y }],
    })
  await touch('touchStart', box.x + 1)
  await expect(tooltip.first()).toHaveValue('Mar 01, 2026 UTC')
  await touch('touchMove', middle.x)
  await expect(tooltip.first()).toHaveValue('Mar 16, 2026 UTC')
  await touch('touchEnd')
  await expect(ticks).toHaveCount(6)
})

test('a change of the currency reaches labels and cursor at once', async ({ app }) => {
  const page = await app.open(gallery)
  const earnings = page.getByRole('img', { name: /\$/ }).first()
  await expect(earnings).toContainText('Max $')
  await page.getByRole('button', { name: 'KRW' }).click()
  await expect(page.getByText(/^Max \$/)).toHaveCount(0)
  await expect(page.getByRole('slider').nth(2)).toHaveAttribute('aria-valuetext', /₩/)
})
