import { expect, test } from './steps/fixtures'
import { tabBar } from './steps/tabBar'

test('whom the service writes null in place of lists finds every tab, the profile and the bot', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'nulls@example.com' })
  const open = (name: string) => tabBar(page).getByRole('tab', { name }).click()
  await expect(page.getByText('HarbourLeader').first()).toBeVisible()
  await open('Portfolio')
  await expect(page.getByRole('heading', { name: 'Statistics' })).toBeVisible()
  await open('Copy Trading')
  await expect(page.getByText('OrcaLeader').filter({ visible: true })).toBeVisible()
  await page.getByRole('tab', { name: 'Copy Leading' }).click()
  await expect(page.getByRole('button', { name: 'Enroll as a Leader' })).toBeVisible()
  await open('Account')
  await expect(page.getByText('NullForLists').filter({ visible: true }).first()).toBeVisible()

  await app.follow(page, 'qor://open?link=copy_bot&id=b2860-1')
  await page.getByRole('button', { name: 'Stop Copy Trading' }).click()
  await expect(page.getByRole('dialog', { name: 'Stop Copy Trading' })).toBeVisible()
})
