import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { selectedTab } from '../steps/tabBar'
import { tapTwice } from '../steps/tapTwice'

const openTab = (page: Page, name = 'Account') => page.getByRole('tab', { name }).click()
const row = (page: Page, title: string) => page.getByRole('button').filter({ hasText: title })
const choose = async (page: Page, title: string, label: string) => {
  await row(page, title).click()
  await page.getByRole('radio', { name: label, exact: true }).click()
  await expect(page.getByRole('radio')).toHaveCount(0)
}

test('a setting shows what the service holds, after a change, a refusal and a lost answer', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'spy@example.com' })
  await openTab(page)
  await expect(row(page, 'Privacy Settings')).toContainText('Spy Mode')
  await expect(row(page, 'League Participation')).toContainText('Automatic')
  await expect(row(page, 'Following Visibility')).toHaveText('Following Visibility')

  await app.fault({ path: '/v3/privacy_level', envelope: { status: 5000, error: 'Not now.' } })
  await choose(page, 'Privacy Settings', 'Private')
  await closeAlert(page, 'Privacy Settings: Not now.')
  await expect(row(page, 'Privacy Settings')).toContainText('Spy Mode')

  await choose(page, 'Privacy Settings', 'Private')
  await expect(row(page, 'Privacy Settings')).toContainText('Private')

  await app.fault({ path: '/v3/edit/prefs', loseAnswer: true })
  await choose(page, 'Following Visibility', 'Open')
  await expect(row(page, 'Following Visibility')).toContainText('Open')
  await choose(page, 'League Participation', 'Manual')
  await expect(row(page, 'League Participation')).toContainText('Manual')
  expect((await app.requests('/v3/edit/prefs')).map(({ body }) => body)).toEqual([
    { rank_share_enabled: true },
    { auto_join_league: false },
  ])
})

test('another language starts the app over, with the names of the service in it too', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openTab(page)
  await row(page, 'Language').click()
  await page.getByRole('radio', { name: '한국어' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(selectedTab(page, '리더보드')).toBeVisible()
  await openTab(page, '내 계정')
  await expect(page.getByText('북극곰트레이더').filter({ visible: true }).first()).toBeVisible()
  await expect(row(page, '언어')).toContainText('한국어')
  await expect(page.getByText('월요일 새벽 서버 점검 안내').filter({ visible: true })).toBeVisible()
})

test('who takes another language back at once reads nothing in it when its answers come late', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openTab(page)
  await row(page, 'Language').click()
  await page.getByRole('radio', { name: '한국어' }).click()
  await app.fault({ path: '/v3/exchanges', delayMs: 5000 })
  const late = page.waitForResponse(
    answer =>
      answer.url().endsWith('/exchanges') && answer.request().headers()['language'] === 'ko',
  )
  await page.getByRole('button', { name: 'Confirm' }).click()
  await openTab(page, '내 계정')
  await row(page, '언어').click()
  await page.getByRole('radio', { name: 'English' }).click()
  await page.getByRole('button', { name: '확인' }).click()
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  await late
  await openScreen(page, 'ApiCreateSelect&exchange=binance')
  await expect(page.getByText('10% cashback every month')).toBeVisible()
  await expect(page.getByText(/페이백/)).toHaveCount(0)
})

test('a newer version in the store is offered until the user puts it off, and found again below', async ({
  app,
}) => {
  await app.call('POST', '/__sandbox/versions', { store: '9.0.0', android_recent: '9.0.0' })
  // The leaderboard would speak of it too.
  const page = await app.open({ link: 'qor://x?link=navigate_screen&route=Account' })
  const offer = page.getByText('A new version is now available')
  await expect(offer).toBeVisible()
  // What comes up beneath gets nothing of a quick finger's second tap.
  await tapTwice(page.getByRole('button', { name: 'Later' }))
  await expect(offer).toBeHidden()
  await row(page, 'APP Management').click()
  await expect(page.getByRole('heading', { name: 'New Version Available' })).toBeVisible()
})
