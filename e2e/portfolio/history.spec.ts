import { tab } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { leaveAndReturn } from '../steps/leaveAndReturn'
import { tryAgain } from '../steps/tryAgain'

test('the history follows the last choice of key and kind, whatever answers first', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'history@example.com' })
  await openScreen(page, 'HistoryList&id=2061&type=user')
  const kinds = page
    .getByText(/^(Buy|Sell|Deposit|Withdraw)$/)
    .and(page.locator(':not([role=tab] *)'))
  await expect(kinds.first()).toBeVisible()

  // Far down, the filter is still there, and another key starts at the top again.
  await page.getByText('Amount', { exact: true }).hover()
  for (let turns = 0; turns < 5; turns++) await page.mouse.wheel(0, 900)
  await page.getByRole('combobox', { name: 'All APIs' }).click()
  await page.getByRole('radio', { name: /2,000/ }).click()
  await expect(page.getByRole('combobox', { name: 'Binance - 2,000 orders' })).toBeVisible()

  const answer = await holdAnswer(page, '/key/history/*t=buy')
  await tab(page, 'Buy').click()
  await tab(page, 'Sell').click()
  await expect(kinds.first()).toHaveText('Sell')
  answer()
  await page.waitForLoadState('networkidle')
  expect(new Set(await kinds.allTextContents())).toEqual(new Set(['Sell']))
  await expect(tab(page, 'Sell')).toHaveAttribute('aria-selected', 'true')
})

test('after a flight the open screen has its times in the new time zone', async ({ app }) => {
  const page = await app.open({ signedInAs: 'history@example.com' })
  const system = await page.context().newCDPSession(page)
  const flyTo = (timezoneId: string) => system.send('Emulation.setTimezoneOverride', { timezoneId })
  await flyTo('Asia/Seoul')
  await openScreen(page, 'HistoryList&id=2061&type=user')
  const time = page.getByText(/\d\d:\d\d/).first()
  const [hour, minute] = /(\d\d):(\d\d)/
    .exec((await time.textContent())!)!
    .slice(1)
    .map(Number)
  await flyTo('Asia/Dubai')
  await leaveAndReturn(page)
  const there = [(hour! + 19) % 24, minute!].map(part => String(part).padStart(2, '0'))
  await expect(time).toContainText(there.join(':'))
})

test('a summary that can not be loaded says so, and never reads as an empty one', async ({
  app,
}) => {
  await app.fault({ path: '/v3/key_summary/2051', http: 500, times: 0 })
  const page = await app.open({ signedInAs: 'every-key@example.com' })
  await openScreen(page, 'Summary&id=2051')
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible()
  await expect(page.getByText('No available data.')).toBeHidden()
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(page.getByRole('button', { name: 'Try Again' }))
  await expect(page.getByText('Current Balance').first()).toBeVisible()
})

test('whoever may not see a history sees no graph of it either', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await openScreen(page, 'HistoryList&id=20&type=user')
  await expect(page.getByText('This data is private.').first()).toBeVisible()
  expect(await app.requests('/v3/pgraph/20')).toEqual([])
})
