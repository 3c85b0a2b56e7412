import type { Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { button } from '../steps/find'
import { eventsOf, expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

const row = (page: Page, name: string) => button(page, new RegExp(`^${name}`)).last()

test('guests set the app, and find the log-in where a setting belongs to an account', async ({
  app,
}) => {
  const page = await app.open()
  await openScreen(page, 'Settings')
  await row(page, 'Currency').click()
  await page.getByRole('radio', { name: /^KRW/ }).click()
  await expect(row(page, 'Currency')).toHaveText(/KRW/)
  for (const name of [
    'Notifications',
    'Privacy Settings',
    'Following Visibility',
    'League Participation',
  ]) {
    await row(page, name).click()
    await expect(page.getByRole('button', { name: 'Continue with Email' })).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(row(page, name)).toBeVisible()
  }
  const actions = (await eventsOf(page)).filter(name => /settings_/.test(name))
  expect(actions).toEqual([
    '(action) settings__item',
    '(action) settings__item',
    '(action) settings__item',
    '(action) account__settings_follow_privacy_pressed',
    '(action) settings__item',
  ])
})

test('a setting of the account shows what the service holds, right after the change', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'Settings')
  await row(page, 'League Participation').click()
  await app.fault({ path: '/v3/edit/prefs', loseAnswer: true })
  await page.getByRole('radio', { name: 'Automatic' }).click()
  await expect(row(page, 'League Participation')).toHaveText(/Automatic/)
  await row(page, 'Notifications').click()
  await expect(page.getByRole('switch', { name: 'Pause All' })).toBeVisible()

  await callElsewhere(app, 'POST', '/v3/privacy_level', { privacy_level: 2 })
  await page.keyboard.press('Escape')
  await expect(row(page, 'Privacy Settings')).toHaveText(/Private/)
})
