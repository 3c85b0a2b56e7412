import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, leftBehind, password, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { enterEmail, expectLeaderboardOf, openLogin } from '../steps/login'

test('an address and a password lead to the leaderboard, and nothing keeps the password', async ({
  app,
}) => {
  const page = await openLogin(app)
  await enterEmail(page, 'trader@example.com')
  const field = page.getByRole('textbox', { name: 'Password' })
  const signIn = button(page, 'Sign in')

  await field.fill('Passw0rd')
  await signIn.click()
  await expect(page.getByText('The password you entered is incorrect.')).toBeVisible()
  await expect(signIn).toBeDisabled()
  await field.press('Enter')
  expect(await app.requests('/v3/signin/email')).toHaveLength(1)

  // What was typed is still there to be mended.
  await field.press('End')
  await field.pressSequentially('!')
  await expect(page.getByText('The password you entered is incorrect.')).toBeHidden()
  await page.route('**/v3/signin/email', route => route.abort(), { times: 1 })
  await signIn.click()
  await closeAlert(page, 'Quillorn can’t be reached')
  await expect(field).toHaveValue(password)
  await field.press('Enter')

  await expectLeaderboardOf(app, page, '1')
  await page.keyboard.press('Escape')
  await expect(field).toBeHidden()
  const kept = await leftBehind(page)
  const token = (await app.requests('/v3/me')).at(-1)?.headers['access-token'] ?? ''
  expect(token).not.toBe('')
  for (const secret of [password, token]) expect(kept).not.toContain(secret)
})

test('whoever reads on while they are signed in stays there, hears of it, and finds no log-in again', async ({
  app,
}) => {
  const page = await openLogin(app)
  await enterEmail(page, 'trader@example.com')
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  const answer = await holdAnswer(page, '/signin/email')
  await button(page, 'Sign in').click()
  await openScreen(page, 'Post&id=7')
  const post = page.getByText('What I learned from 300 days of being copied')
  await expect(post).toBeVisible()
  answer()
  await expect(page.getByText('PolarTrader: Signed in successfully.')).toBeVisible()
  await expect(post).toBeVisible()
  await page.keyboard.press('Escape')
  await expectLeaderboardOf(app, page, '1')
})

test('the service says how an address goes on', async ({ app }) => {
  const page = await openLogin(app)
  await enterEmail(page, 'name@example')
  await closeAlert(page, 'Enter a valid email address.')
  expect(await app.requests('/v3/signin/email-check')).toEqual([])

  const address = page.getByRole('textbox', { name: 'Email' })
  for (const [email, next] of [
    ['New.Person@example.com', 'Create your account'],
    ['trader@example.com', 'Sign in to your account'],
    ['code@example.com', "Let us know it's you"],
  ] as const) {
    await address.fill(email)
    await address.press('Enter')
    await expect(page.getByRole('heading', { name: next })).toBeVisible()
    await page.keyboard.press('Escape')
    await expect(address).toHaveValue(email)
  }
})
