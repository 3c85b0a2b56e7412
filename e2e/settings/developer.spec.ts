import type { Page } from '@playwright/test'
import { tab } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { selectedTab } from '../steps/tabBar'

const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true })

/** Which servers the app has asked since the log was emptied. */
const servers = async (app: App) => [
  ...new Set((await app.requests()).map(({ url }) => /^(.*?)\/v3\//.exec(url)?.[1])),
]

async function chooseServer(page: Page, name: string) {
  await page.getByRole('button', { name: 'API Endpoint' }).click()
  await page.getByRole('dialog').getByRole('button', { name }).click()
}

test('another server shows its own data only, until developer mode is switched off', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'manager@example.com' })
  await tab(page, 'Account').click()
  await page.getByRole('button', { name: 'Developers' }).click()
  await toggle(page, 'Developer Mode').click()

  await app.call('DELETE', '/__sandbox/requests')
  await chooseServer(page, 'Development')
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  await expect.poll(() => servers(app)).toEqual(['/test'])

  await openScreen(page, 'SettingsDeveloper')
  await chooseServer(page, 'Local Server')
  await page.getByPlaceholder('192.168.0.1').fill('10.0.0.7')
  await expect(page.getByText('http://10.0.0.7/v3')).toBeVisible()
  await page.getByPlaceholder('8080').fill('4100')
  await expect(page.getByText('http://10.0.0.7:4100/v3')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await app.call('DELETE', '/__sandbox/requests')
  await toggle(page, 'Developer Mode').click()
  await expect(toggle(page, 'Network Log')).toBeHidden()
  await expect.poll(() => servers(app)).toEqual([''])
})

test('failed requests are shown as long as that is switched on', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'trader@example.com',
    stored: { KEY_ENABLE_DEVELOPER_MODE: true },
  })
  const toast = page.getByText('HTTP status 500')
  const fail = async () => {
    await app.fault({ path: '/v3/ban', http: 500 })
    await openScreen(page, 'SettingsBlockUserList')
    await expect(page.getByText('dohyun')).toBeVisible()
  }
  await openScreen(page, 'SettingsDeveloper')
  await toggle(page, 'Network Error Warning').click()
  await fail()
  await expect(toast).toBeVisible()
  await expect(toast).toBeHidden()

  await openScreen(page, 'SettingsDeveloper')
  await toggle(page, 'Network Error Warning').click()
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await fail()
  await expect(toast).toBeHidden()
})
