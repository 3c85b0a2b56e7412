import { expect, test } from '../steps/fixtures'

test('the dash slides from dot to dot with the pages', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelPageIndicator?bare' })
  const dots = page.getByTestId('dots').locator('> div > div')
  const widths = () => dots.evaluateAll(all => all.map(dot => Math.round(dot.clientWidth)))
  await expect.poll(widths).toEqual([20, 5, 5, 5, 5])
  await page.getByRole('button', { name: '2' }).focus()
  await expect.poll(widths).toEqual([5, 20, 5, 5, 5])
})
