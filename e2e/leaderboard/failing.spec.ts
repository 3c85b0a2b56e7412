import { expect, test } from '../steps/fixtures'

test('a failing server is told of, and everything comes once it answers', async ({ app }) => {
  await app.fault({ path: '/v3/*', http: 500, times: 0 })
  const page = await app.open()
  const tryAgain = page.getByRole('button', { name: 'Try Again' })
  await expect(tryAgain).toHaveCount(1, { timeout: 10_000 })
  await expect(page.getByText('An unexpected server error has occurred.')).toBeVisible()

  await app.call('POST', '/__sandbox/reset')
  await tryAgain.click()
  await expect(page.getByRole('link', { name: /HarbourLeader/ }).first()).toBeVisible()
  await expect(tryAgain).toHaveCount(0)
})
