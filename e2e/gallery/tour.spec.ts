import { expect, test } from '../steps/fixtures'

test('a tour knows where an element is, also after scrolling and a new layout', async ({ app }) => {
  const page = await app.open({ path: '/gallery/AppTourWrapper?bare' })
  const field = page.getByText('Public key').locator('..')
  const isKnown = async () => {
    const { x, y, width, height } = (await field.boundingBox())!
    const place = [x, y, width, height].map(Math.round).join(' ')
    await expect(page.getByText(`api_register_guide_input rect ${place}`)).toBeVisible()
  }
  await isKnown()
  await page.getByTestId('form').hover()
  await page.mouse.wheel(0, 80)
  await page.waitForTimeout(300)
  await isKnown()
  await page.setViewportSize({ width: 360, height: 800 })
  await isKnown()
})

test('leaving a tour is asked for first', async ({ app }) => {
  const page = await app.open({ path: '/gallery/AppTourWrapper?bare' })
  await page.getByRole('button', { name: 'Start' }).click()
  for (const [answer, state] of [
    ['Cancel', 'on'],
    ['Close', 'off'],
  ]) {
    await page.getByRole('button', { name: 'Leave it' }).click()
    await page.getByRole('button', { name: answer }).click()
    await expect(page.getByText(`the tour is ${state}`)).toBeVisible()
  }
})
