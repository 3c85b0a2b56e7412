import { drag } from '../steps/drag'
import { expect, test } from '../steps/fixtures'

test('pages turn by finger, mouse and keys', async ({ app }) => {
  const page = await app.open({ path: '/gallery/Pager', width: 1000 })
  const log = page.getByTestId('gallery-log')
  const shown = (name: string) => page.getByRole('button', { name: `Press ${name}` }).first()
  const restedOn = (index: number) =>
    expect(log.getByText(/onRest \d/).first()).toContainText(`onRest ${index}`)

  await drag(page, shown('One'), -220, 0)
  await restedOn(1)
  const { x, y } = (await shown('Two').boundingBox())!
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x - 120, y, { steps: 6 })
  await page.mouse.up()
  await restedOn(2)
  await shown('Three').press('ArrowLeft')
  await restedOn(1)
  await page.getByRole('button', { name: 'Jump to 4' }).tap()
  await restedOn(3)
  await expect(shown('Four')).toBeInViewport()
  await expect(log.getByText('Two')).toHaveCount(0)
})

test('a list refreshes when it is pulled down at its top only', async ({ app }) => {
  const page = await app.open({ path: '/gallery/RefreshControl', width: 1000 })
  const refreshes = page.getByTestId('gallery-log').getByText('onRefresh')
  await drag(page, page.getByText('Row 9'), 0, -250)
  await expect(page.getByTestId('gallery-log').getByText('onMomentumScrollEnd')).toBeVisible()
  await drag(page, page.getByText('Row 9'), 0, 100)
  await expect(refreshes).toHaveCount(0)
  await page.getByText('Row 9').hover()
  await page.mouse.wheel(0, -2000)
  await expect(page.getByText('Row 1', { exact: true })).toBeInViewport()
  await drag(page, page.getByText('Row 2', { exact: true }), 0, 200)
  await expect(page.getByRole('progressbar')).toBeVisible()
  await expect(page.getByRole('progressbar')).toBeHidden()
  await expect(refreshes).toHaveCount(1)
})

test('a button that looks disabled or busy still takes its press', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelButton', width: 1000 })
  const presses = page.getByTestId('gallery-log').getByText('onPress')
  const buttons = page.getByRole('button', { name: 'Confirm' })
  await buttons.nth(1).tap()
  await buttons.nth(2).tap()
  await buttons.nth(0).press('Space')
  await expect(presses).toHaveCount(3)
})

test('fixed buttons take presses only once the screen has been scrolled', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelBottomGradientBackground', width: 1000 })
  const presses = page.getByTestId('gallery-log').getByText('onPress')
  const button = page.getByRole('button', { name: 'Start copying', includeHidden: true }).last()
  await button.scrollIntoViewIfNeeded()
  await button.click({ force: true })
  await button.press('Enter')
  await page.getByText('Line 5 of').last().hover()
  await page.mouse.wheel(0, 300)
  await button.click()
  await expect(presses).toHaveCount(1)
})

test('addresses are copied whole or one by one; the arrow only opens the list', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelCollapsibleIp', width: 1000 })
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  const copied = () => page.evaluate(() => navigator.clipboard.readText())
  const copies = page.getByTestId('gallery-log').getByText('onCopyIps')
  const list = page.getByRole('button', { name: 'Copy IP addresses' }).first()

  await expect(list).toContainText('13.124.10.21,13.124.88.5,52.78...')
  await page.getByRole('button', { name: 'Show all' }).first().tap()
  await expect(list).toContainText('43.200.8.112')
  await expect(copies).toHaveCount(0)
  await list.tap()
  await expect.poll(copied).toMatch(/^13\.124\.10\.21,.*,43\.200\.8\.112$/)
  await page.getByRole('button', { name: 'Copy 13.124.88.5' }).tap()
  await expect.poll(copied).toBe('13.124.88.5')
  await page.getByRole('button', { name: 'Copy IP addresses' }).last().tap()
  await expect(copies).toHaveCount(2)
})
