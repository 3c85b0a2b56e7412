import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button, tab, textbox } from '../steps/find'
import { expect, leftBehind, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { enterEmail, expectLeaderboardOf, openLogin } from '../steps/login'
import { codeFor } from '../steps/mail'
import { openAccountSettings } from '../steps/openAccountSettings'
import { selectedTab } from '../steps/tabBar'
import { tapTwice } from '../steps/tapTwice'
import { tryAgain } from '../steps/tryAgain'

test('whoever signed in with a code sets a first password, and changes it from then on', async ({
  app,
}) => {
  const email = 'code@example.com'
  const [first, second] = ['First-Passw0rd', 'Second-Passw0rd']
  const signsIn = async (password: string) =>
    (await app.call('POST', '/v3/signin/email', { email, password })).status === 200

  const page = await openLogin(app)
  await enterEmail(page, email)
  await textbox(page, 'Code').fill(await codeFor(app, email, 'sign-in'))
  await button(page, 'Continue').click()
  await expectLeaderboardOf(app, page, '6')

  await openAccountSettings(page)
  await expect(button(page, 'Change Password')).toBeHidden()
  await button(page, 'Set Password').click()
  await textbox(page, 'Code').fill(await codeFor(app, email, 'password'))
  await button(page, 'Continue').click()
  await textbox(page, 'Password').fill(first)
  await textbox(page, 'Confirm password').fill(first)
  await button(page, 'Set Password').click()

  // The settings offer the change at once, in the session that the new password began.
  await openAccountSettings(page)
  await button(page, 'Change Password').click()
  await textbox(page, 'Current Password').fill(first)
  await textbox(page, 'New Password').fill(second)
  await textbox(page, 'Confirm New Password').fill(second)
  await button(page, 'Save').click()
  await closeAlert(page, 'Password has been updated.')
  await expect(button(page, 'Change Password')).toBeVisible()
  expect(await signsIn(first)).toBe(false)
  expect(await signsIn(second)).toBe(true)
  const kept = await leftBehind(page)
  for (const secret of [first, second]) expect(kept).not.toContain(secret)
})

test('the settings end with the ways to another account and out of this one', async ({ app }) => {
  const page = await app.open({ signedInAs: ['trader@example.com', 'second@example.com'] })
  const expectStartOver = () => expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  const signOut = async (answer: string) => {
    await button(page, 'Sign Out').click()
    await page.getByRole('dialog').getByRole('button', { name: answer, exact: true }).click()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }

  await openAccountSettings(page)
  await expect(button(page, /^Email/)).toHaveText(/trader@example.com/)
  await button(page, 'Switch Account').click()
  await page.getByRole('radio', { checked: false }).click()
  await expectStartOver()

  await openAccountSettings(page)
  await expect(button(page, /^Email/)).toHaveText(/second@example.com/)
  await signOut('Cancel')
  await expect(button(page, /^Email/)).toHaveText(/second@example.com/)
  await signOut('Sign out')
  await expectStartOver()

  await openAccountSettings(page)
  await expect(button(page, /^Email/)).toHaveText(/trader@example.com/)
  await signOut('Sign out')
  await expectStartOver()
  await page.getByRole('tab', { name: 'Account' }).click()
  await expect(page.getByRole('link', { name: 'Sign in', exact: true })).toBeVisible()
})

test("an account that can't be loaded doesn't look like one without an address", async ({
  app,
}) => {
  await app.fault({ path: '/v3/me', http: 500, times: 0 })
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'AccountSettings')
  const again = page.getByRole('link', { name: 'Try Again' })
  await expect(again).toBeVisible({ timeout: 20_000 })
  await expect(button(page, /^Email/)).toHaveCount(0)
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(again)
  await expect(button(page, /^Email/)).toHaveText(/trader@example.com/)
})

test('another picture shows at once, and one that is not saved is taken back', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openAccountSettings(page)
  const menu = async () => {
    await button(page, 'Change picture').click()
    return page.getByRole('menuitem')
  }
  const sent = async () => (await app.requests('/v3/edit')).map(({ body }) => body)

  const choosing = page.waitForEvent('filechooser')
  await (await menu()).filter({ hasText: 'Choose from library' }).click()
  await (await choosing).setFiles('sandbox/faces/7.webp')
  const uploaded = { thumbnail: expect.stringContaining('/images/uploads/') }
  await expect.poll(sent).toEqual([uploaded])

  await app.fault({ path: '/v3/edit', http: 500, times: 1 })
  await (await menu()).filter({ hasText: 'Delete' }).click()
  await closeAlert(page, 'Error Message')
  await (await menu()).filter({ hasText: 'Delete' }).click()
  await expect.poll(sent).toEqual([uploaded, { thumbnail: '' }, { thumbnail: '' }])
  await expect(await menu()).toHaveText(['Choose from library'])
})

test('a long status message is cut after two lines, and read whole in a sheet', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const status = 'First line\nSecond line 🚀\nThird line'
  await changeData(page, '/me', me => ({ ...me, status }))
  await page.reload()
  await openAccountSettings(page)
  const preview = page.getByText(/^First line\s+Second line 🚀\.\.\. View all$/)
  await expect(preview).toBeVisible()
  await page.getByRole('link', { name: 'View all' }).click()
  const memo = page.getByRole('dialog', { name: 'Profile Memo' })
  await expect(memo.getByText('Third line')).toBeVisible()
  await memo.getByRole('link', { name: 'Edit' }).click()
  await expect(memo).toBeHidden()
  await expect(page.getByRole('heading', { name: 'Edit Profile' })).toBeVisible()
})

test('in Korea, offers by day and at night are agreed to each on its own', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com', language: 'ko' })
  await tab(page, /내 계정$/).click()
  await page.getByRole('link', { name: '계정 설정', exact: true }).click()
  const [byDay, atNight] = [
    button(page, /^광고성 정보 수신/),
    button(page, /^야간 광고성 정보 수신/),
  ]
  const choose = async (row: typeof byDay, answer: string) => {
    await row.click()
    await page.getByRole('radio', { name: answer, exact: true }).click()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }

  await expect(byDay).toHaveText(/수신동의/)
  await choose(byDay, '동의')
  await choose(atNight, '동의')
  await expect(atNight).toHaveText(/수신동의/)
  const answer = await holdAnswer(page, '/edit/prefs')
  await choose(byDay, '미동의')
  await expect(byDay).toHaveAttribute('aria-busy', 'true')
  await expect(byDay).toHaveText(/수신동의/)
  await byDay.click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  answer()
  await expect(byDay).toHaveText(/수신미동의/)
  // What was chosen already isn't sent again.
  expect((await app.requests('/v3/edit/prefs')).map(({ body }) => body)).toEqual([
    { ads_msg_night_enabled: 1 },
    { ads_msg_enabled: 0 },
  ])
})

test('an account is deleted only after its word has been typed, and the app is left signed out', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openAccountSettings(page)
  await button(page, 'Delete Account').click()
  const sheet = page.getByRole('dialog')
  const deletion = sheet.getByRole('button', { name: 'Delete Account', exact: true })
  await deletion.click()
  const word = sheet.getByRole('textbox')
  for (const typed of ['', 'delete', 'DELETE ']) {
    await word.fill(typed)
    await expect(deletion).toBeDisabled()
  }
  await word.fill('DELETE')
  // What closes the last word comes up under the finger.
  await tapTwice(deletion)
  await expect(sheet.getByText('Account Deleted')).toBeVisible()
  expect(await app.requests('/v3/account')).toHaveLength(1)
  await page.keyboard.press('Escape')
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  await page.getByRole('tab', { name: 'Account' }).click()
  await expect(page.getByRole('link', { name: 'Sign in', exact: true })).toBeVisible()
})
