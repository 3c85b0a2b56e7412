import { expect, test } from '../fixtures'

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

test('the same refusal of a ranking is told once, not at each reload', async ({ app }) => {
  const refused = { envelope: { status: 5000, error: 'Not today' }, times: 0 }
  await app.fault({ path: '/v3/rank', ...refused })
  const page = await app.open()
  await page.clock.install()
  const alert = page.getByRole('dialog')
  await alert.getByRole('button', { name: 'Confirm' }).click()
  await page.clock.runFor(130_000)
  await expect(alert).toHaveCount(0)
  await expect(page.getByText('Not today').first()).toBeVisible()
})

test('the second tap on an alert reaches nothing beneath it', async ({ app }) => {
  const page = await app.open()
  await app.fault({ path: '/v3/search/polar', envelope: { status: 5000, error: 'Not today' } })
  await page.getByRole('button', { name: 'Search traders' }).click()
  await page.getByPlaceholder('Look up a Trader').fill('polar')
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Confirm' })
  const { x, y, width, height } = (await confirm.boundingBox())!
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2)
  await page.evaluate(at => {
    const beneath = document.createElement('button')
    Object.assign(beneath.style, { position: 'fixed', inset: 0, width: '100%', height: '100%' })
    beneath.onclick = () => (document.title = `reached ${at}`)
    document.querySelector('#root [data-testid], #root div div')!.append(beneath)
  }, [x, y].join())
  await tap()
  await tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect(await page.title()).not.toContain('reached')
})
