import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { drag } from '../steps/drag'
import { button, tab } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { tapTwice } from '../steps/tapTwice'
import { touchBreak } from '../steps/touchBreak'

const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText())
const allowClipboard = (page: Page) =>
  page.context().grantPermissions(['clipboard-read', 'clipboard-write'])

test('what is copied is what stands there, whole', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await allowClipboard(page)
  await openScreen(page, 'Wallet')
  await button(page, 'Bank').click()
  await button(page, /^Pay Code/).click()
  await expect(page.getByText('Copied to clipboard')).toBeVisible()
  expect(await clipboard(page)).toBe('QP384892')
  await button(page, /^Account Number/).click()
  await expect.poll(() => clipboard(page)).toBe('110-482-731950')
  await page.keyboard.press('Escape')

  await button(page, 'Crypto').click()
  await button(page, 'I Understand').click()
  await button(page, /^Ethereum/).click()
  await expect.poll(() => clipboard(page)).toMatch(/^0x[\da-fA-F]{40}$/)
  const address = await clipboard(page)
  await expect(page.getByText(address, { exact: true })).toBeVisible()
})

test('a double tap on the warning copies no address', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com', language: 'ko' })
  await allowClipboard(page)
  await openScreen(page, 'Wallet')
  await button(page, '가상자산').click()
  await expect(page.getByText('다른 가상자산은 지원하지 않습니다.')).toBeVisible()
  await page.evaluate(() => navigator.clipboard.writeText('mine'))
  await tapTwice(button(page, '확인했습니다'))
  await expect(button(page, /^Ethereum/)).toBeVisible()
  expect(await clipboard(page)).toBe('mine')
})

test('an entry of an earlier year shows its year, and one that says little takes nothing away', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'small@example.com', height: 1200 })
  await openScreen(page, 'Wallet')
  await expect(page.getByText('+$3.00 USDC')).toBeVisible()
  await expect(page.getByText(/^20\d\d-\d\d-\d\d \d\d:\d\d$/).last()).toBeVisible()
})

for (const [screen, path, below] of [
  ['Wallet', '/user/wallets', 'You can deposit via'],
  ['ReferralList', '/user/referral/details', 'My Referrals'],
] as const)
  test(`nothing sinks in ${screen} when it has loaded`, async ({ app }) => {
    const page = await app.open({ signedInAs: 'trader@example.com', height: 1200 })
    const letThrough = await holdAnswer(page, path)
    await openScreen(page, screen)
    const top = async () => (await page.getByText(below, { exact: true }).boundingBox())?.y
    await expect.poll(top).toBeGreaterThan(100)
    await page.waitForTimeout(500)
    const before = await top()
    const answer = page.waitForResponse(`**${path}`)
    letThrough()
    await answer
    await page.waitForTimeout(500)
    expect(await top()).toBe(before)
  })

test('refused points end in a dash', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await app.fault({ path: '/v3/point', envelope: { status: 5024, error: 'No' }, times: 0 })
  await page.reload()
  await tab(page, 'Account').click()
  await expect(button(page, /^Zozevu Vovora/)).toHaveText(/-\s*LP$/)
})

test('without a pay code or an address there is nothing to send money to', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await openScreen(page, 'Wallet')
  await button(page, 'Bank').click()
  await expect(page.getByText(/Your pay code isn't ready yet/)).toBeVisible()
  await expect(page.getByText('110-482-731950')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await button(page, 'Crypto').click()
  await button(page, 'I Understand').click()
  await expect(button(page, /^Ethereum/)).toBeEnabled()
  await expect(button(page, '-')).toBeDisabled()
})

test('a clipboard that refuses is told, since it holds something else', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'ReferralList')
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('no'))
  })
  await button(page, /^Referral Code/).click()
  await expect(page.getByText(/It couldn't be copied/)).toBeVisible()
})

test('what fails to load is no zero, and one view offers another try for all', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  for (const path of ['/v3/user/wallets', '/v3/payment/transactions', '/v3/user/addresses'])
    await app.fault({ path, http: 500, times: 0 })
  await openScreen(page, 'Wallet')
  const tries = page.getByText('Try Again', { exact: true })
  await expect(tries).toHaveCount(1)
  await expect(page.getByText('Balance', { exact: true })).toHaveCount(0)
  await expect(page.getByText('History', { exact: true })).toHaveCount(0)
  await button(page, 'Crypto').click()
  await button(page, 'I Understand').click()
  await expect(tries).toHaveCount(2)
  await expect(button(page, '-')).toHaveCount(0)
})

test('a friend’s code is saved once, and the offer is gone for good', async ({ app }) => {
  const page = await app.open({ signedInAs: 'one-day@example.com' })
  await openScreen(page, 'ReferralList')
  const offer = button(page, /Enter a friend’s referral code for extra benefits/)
  await expect(offer).toContainText(/ 4[78]:[0-5]\d:[0-5]\d/)
  await offer.click()
  const code = page.getByRole('textbox', { name: 'Referral Code' })
  const confirm = button(page, 'Confirm')

  await code.fill('8H57ND6')
  await confirm.click()
  await expect(page.getByText('You cannot use your own referral code.')).toBeVisible()
  await button(page, 'Try Again').click()
  await expect(code).toHaveValue('8H57ND6')
  expect(await app.requests('/v3/edit')).toEqual([])

  await code.fill('NOBODY')
  await confirm.click()
  await expect(page.getByText('Invalid referral code.')).toBeVisible()
  await button(page, 'Try Again').click()

  await app.fault({ path: '/v3/edit', loseAnswer: true })
  await code.fill('FRIEND24 ')
  await confirm.dblclick()
  await expect(page.getByText('Your referral code is now activated!')).toBeVisible()
  await expect(offer).toBeHidden()
  expect(await app.requests('/v3/edit')).toHaveLength(2)
  await page.reload()
  await openScreen(page, 'ReferralList')
  await expect(page.getByText('Total Referrals')).toBeVisible()
  await expect(offer).toHaveCount(0)
})

test('who has closed the sheet hears all the same what became of the code', async ({ app }) => {
  const page = await app.open({ signedInAs: 'one-day@example.com' })
  await openScreen(page, 'ReferralList')
  const send = async () => {
    await button(page, /Enter a friend’s referral code/).click()
    await page.getByRole('textbox', { name: 'Referral Code' }).fill('NOBODY')
    const letThrough = await holdAnswer(page, '/edit')
    await button(page, 'Confirm').click()
    await page.keyboard.press('Escape')
    await expect(page.getByRole('dialog')).toHaveCount(0)
    letThrough()
  }
  await send()
  await closeAlert(page, 'Add a referral code: Invalid referral code.')

  await app.fault({ path: '/v3/edit', http: 500 })
  await send()
  await closeAlert(page, /^Add a referral code: .* Nothing was changed\.$/)
})

test('the payments of friends load to their end', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'ReferralList')
  await expect(page.getByText('40LP')).toBeVisible()
  const asked = async () =>
    (await app.requests()).filter(({ url }) => url.includes('/referral/payments')).length
  await expect
    .poll(async () => {
      await page.mouse.move(200, 500)
      await page.mouse.wheel(0, 4000)
      return asked()
    })
    .toBe(4)
  await page.mouse.wheel(0, 4000)
  await page.waitForTimeout(1000)
  expect(await asked()).toBe(4)
})

test('coins that are new in the wallet push its buttons from under no finger', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'Wallet')
  const balance = page.getByText('Balance', { exact: true })
  await expect(page.getByText('+$1,374.20 USDT')).toBeVisible()
  await changeData(page, '/user/wallets', ({ wallets, ...record }) => ({
    ...record,
    wallets: Array.from({ length: 6 }, (_, at) => ({ ...wallets[0], coin: `COIN${at}` })),
  }))
  const paused = touchBreak(page)
  await drag(page, balance, 0, 200)
  await paused
  await expect(page.getByText('COIN5')).toBeVisible()
})
