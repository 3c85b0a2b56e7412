import { tab } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

test('the labels lead from board to board, and make way for the one that is read', async ({
  app,
}) => {
  const page = await app.open()
  await openScreen(page, 'MainLeaderboard2')
  const label = (name: string) => tab(page, name).last()
  const title = (name: string) => page.getByRole('heading', { level: 1, name, exact: true })
  for (const league of ['Quillorn Grand Prix', 'Open Cup']) {
    await label('League').click()
    await expect(page.getByRole('link', { name: league })).toBeInViewport({ ratio: 1 })
  }
  await label('Main').click()
  const first = page.getByRole('link', { name: 'SteadyFalcon Copy' }).last()
  await expect(first).toBeInViewport({ ratio: 1 })

  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 600)
  await expect(title('Main')).toBeInViewport()
  await page.getByRole('button', { name: 'Search traders' }).last().click()
  await expect(title('Trader Search')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(title('Main')).toBeInViewport()
})
