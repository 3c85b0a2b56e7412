import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

const openLeader = (page: Page, id: string, name = '') =>
  openScreen(page, `CopyLeader&id=${id}&name=${name}`)

test('a leader who stopped, and one who fails to load, show no figures', async ({ app }) => {
  const page = await app.open({ signedInAs: 'fan@example.com' })
  for (const screen of ['CopyLeader&id=k2121-1', 'LeaderHistory&key_id=k2121-1']) {
    await openScreen(page, screen)
    const told = page.getByText('The user has stopped Copy Leading.')
    await expect(told.locator('visible=true')).toBeVisible()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }

  await app.fault({ path: '/v3/copyleader/portfolio/k2123-1', http: 500, times: 0 })
  await openLeader(page, 'k2123-1')
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Start Copy Trading' })).toHaveCount(0)
})

test('of a leader whose key can’t be read nothing is shown as zero or none', async ({ app }) => {
  const page = await app.open({ signedInAs: 'fan@example.com' })
  await openLeader(page, 'k2359-1')
  for (const label of ['Current Balance', 'Total Balance'])
    await expect(page.getByText(label).locator('../..')).toHaveText(`${label}-`)
  await expect(page.getByText('No positions')).toHaveCount(0)
})

test('a copy can start from below one’s own leader too, and the key says what speaks against it', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'leader@example.com' })
  await openLeader(page, 'k5-1')
  await page.getByText('See Full History').scrollIntoViewIfNeeded()
  await button(page, 'Start Copy Trading').click()
  await expect(page.getByText(/^This API key is enrolled as a Copy Leader/)).toBeVisible()
})

for (const [what, screen, name] of [
  ['a new copy', 'CopyLeader&id=k2123-1', 'Start Copy Trading'],
  ['a new copy from the leader’s own page', 'LeaderControl&id=k2123-1', 'Start Copy Trading'],
  ['one that goes on', 'Copybot&id=b2820-1', 'Resume'],
] as const) {
  test(`who has an unpaid invoice is led to it in place of ${what}`, async ({ app }) => {
    const page = await app.open({ signedInAs: 'owes-for-another@example.com' })
    await openScreen(page, screen)
    const start = button(page, name).first()
    await expect(start).toBeVisible()
    await page.waitForLoadState('networkidle')
    await start.click()
    await page.getByRole('dialog').getByRole('button', { name: 'Pay Invoice' }).click()
    await expect(page.getByText('Total Payment Due')).toBeVisible()
  })
}
