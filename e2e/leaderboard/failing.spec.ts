import { expect, test } from '../steps/fixtures'
import { tryAgain } from '../steps/tryAgain'

test('a failing server is told of, and everything comes once it answers', async ({ app }) => {
  await app.fault({ path: '/v3/*', http: 500, times: 0 })
  const page = await app.open()
  const again = page.getByRole('button', { name: 'Try Again' })
  await expect(again).toHaveCount(1, { timeout: 10_000 })
  await expect(page.getByText('An unexpected server error has occurred.')).toBeVisible()

  await app.call('POST', '/__sandbox/reset')
  await tryAgain(again)
  await expect(page.getByRole('link', { name: /HarbourLeader/ }).first()).toBeVisible()
  await expect(again).toHaveCount(0)
})
