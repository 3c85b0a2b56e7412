import { expect, test } from '../steps/fixtures'
import { tabBar } from '../steps/tabBar'

test('an explanation opens at its icon and closes by button, back, or a touch beside it', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelTooltip', width: 1000 })
  const log = page.getByTestId('gallery-log')
  const icon = page.getByRole('button', { name: 'Volatility' }).first()
  const bubble = page.getByRole('dialog', { name: 'Volatility' })

  const closings = [
    ['touch_closeButton', () => bubble.getByRole('button', { name: 'Close' }).tap()],
    ['touch_hardwareBackButton', () => page.keyboard.press('Escape')],
    ['touch_background', () => page.touchscreen.tap(10, 700)],
  ] as const
  for (const [action, close] of closings) {
    await icon.tap()
    await expect(log.getByText('onOpen').first()).toBeVisible()
    await bubble.getByText('How far the daily profit').tap()
    await expect(bubble).toBeVisible()
    await close()
    await expect(bubble).toBeHidden()
    await expect(log.getByText(action)).toHaveCount(1)
  }
  await expect(log.getByText('onClose')).toHaveCount(closings.length)
})

test('a touch beside an explanation presses nothing below it', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelTooltip', width: 1000 })
  const icons = page.getByRole('button', { name: 'Volatility' })
  await icons.first().tap()
  await expect(page.getByRole('dialog')).toBeVisible()
  const other = (await icons.last().boundingBox())!
  await page.touchscreen.tap(other.x + 5, other.y + 5)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(page.getByTestId('gallery-log').getByText('tooltip_open')).toHaveCount(1)
})

test('what points at an element follows it when the window is turned', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelTooltip?bare', width: 600, height: 900 })
  const turn = () => page.setViewportSize({ width: 900, height: 600 })
  const rightEdge = async (text: string) => {
    const { x, width } = (await page.getByText(text).locator('../..').boundingBox())!
    return Math.round(x + width)
  }
  await page.getByRole('button', { name: 'Volatility' }).nth(2).click()
  await page.getByRole('dialog').waitFor()
  await turn()
  await expect.poll(() => rightEdge('How far the daily profit')).toBe(880)

  await page.setViewportSize({ width: 600, height: 900 })
  await page.goto('/gallery/ZelToolTipAutoWrapper?bare')
  await expect.poll(() => rightEdge('Daily points')).toBe(590)
  await turn()
  await expect.poll(() => rightEdge('Daily points')).toBe(890)
})

test('a tooltip shows itself, goes when its time is up, and never comes back', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelToolTipAutoWrapper', width: 1000 })
  const log = page.getByTestId('gallery-log')
  const tips = page.getByText('Pick what the graph shows.')
  await expect(tips).toHaveCount(3)
  await expect(log.getByText('onDismiss once')).toBeVisible()
  await expect(tips).toHaveCount(2)

  await page.reload()
  await expect(page.getByText('Daily points')).toBeVisible()
  await expect(tips).toHaveCount(2)
})

test('a tooltip further down a page waits until it is scrolled into view', async ({ app }) => {
  const page = await app.open({
    path: '/gallery/ZelToolTipAutoWrapper',
    width: 1000,
    height: 400,
  })
  const ended = page.getByTestId('gallery-log').getByText('onDismiss once')
  await expect(page.getByText('Daily points')).toBeVisible()
  // Longer than it stays.
  await page.waitForTimeout(5000)
  await expect(ended).toHaveCount(0)
  await page.getByText('once', { exact: true }).scrollIntoViewIfNeeded()
  await expect(ended).toHaveCount(1)
})

test('a tooltip goes at a touch of its target, by its button and through its handle', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelToolTipAutoWrapper', width: 1000 })
  const log = page.getByTestId('gallery-log')
  const target = page.getByText('edge', { exact: true })
  await expect(page.getByText('Daily points')).toBeVisible()
  await target.tap()
  await expect(page.getByText('Daily points')).toHaveCount(0)
  // Nothing is left that it could end.
  await target.tap()
  await expect(log.getByText('onDismiss edge')).toHaveCount(1)

  await page.getByRole('button', { name: 'Close' }).first().click()
  await expect(log.getByText('onDismiss below')).toHaveCount(1)
})

test('the promotion of the community goes with the first press on its tab', async ({ app }) => {
  const page = await app.open()
  const promotion = page.getByText('Earn LP for likes and posts')
  await expect(promotion).toBeVisible()
  // It would cover the last button of a form.
  await page.getByRole('button', { name: 'Search' }).first().click()
  await expect(promotion).toHaveCount(0)
  await page.goBack()
  await expect(promotion).toBeVisible()

  await tabBar(page).getByRole('tab').nth(1).tap()
  await expect(promotion).toHaveCount(0)

  await page.reload()
  await tabBar(page).waitFor()
  await page.waitForTimeout(1500)
  await expect(promotion).toHaveCount(0)
})
