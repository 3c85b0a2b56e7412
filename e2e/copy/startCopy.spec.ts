import type { Page } from '@playwright/test'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button, heading, textbox } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { selectedTab } from '../steps/tabBar'
import { waitOut } from '../steps/waitOut'

const percentage = (page: Page) => textbox(page, / %$/)
const orca = 'k2351-1'

const orders = async (app: App) =>
  (await app.requests('/v3/bot/create')).filter(({ method }) => method === 'POST')

/** From the choice of the key to the terms, with a stop loss of 10 %. */
async function goToTerms(page: Page, key: string) {
  await page.getByRole('radio', { name: key }).click()
  await button(page, 'Next').click()
  await expect(heading(page, 'Mirror Mode Set Up')).toBeVisible()
  await button(page, 'Next').click()
  await percentage(page).fill('10')
  await button(page, 'Next').click()
  await expect(heading(page, 'Take-Profit Set Up')).toBeVisible()
  await button(page, 'Next').click()
  await expect(page.getByText('-10%')).toBeVisible()
  await button(page, 'Next').click()
}

test('a copy runs as it was reviewed, though the answer that it has started is lost', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'newcomer@example.com' })
  await openScreen(page, `CopyLeader&id=${orca}`)
  await button(page, 'Start Copy Trading').first().click()
  await button(page, 'Next').click()
  await closeAlert(page, 'No API key has been selected.')
  await page.getByRole('radio', { name: /Valid.*Ready/ }).click()
  await button(page, 'Next').click()

  await page.getByRole('switch', { name: 'Mirror Mode Off' }).click()
  await button(page, 'Next').click()
  // A new copy has a stop loss, which the user has to set.
  await button(page, 'Next').click()
  await expect(heading(page, 'Stop-Loss Set Up')).toBeVisible()
  await percentage(page).fill('500')
  await button(page, 'Next').click()
  await expect(percentage(page)).toHaveValue('100')
  await percentage(page).fill('12.5')
  await button(page, 'Next').click()

  await page.getByRole('checkbox', { name: 'Take-Profit' }).click()
  await percentage(page).fill('')
  await button(page, 'Next').click()
  await expect(percentage(page)).toHaveValue('3')
  await percentage(page).fill('40')
  await button(page, 'Next').click()
  await expect(page.getByText('(-$625.00) -12.5%')).toBeVisible()
  await expect(page.getByText('($2,000.00) 40%')).toBeVisible()
  await expect(page.getByText('$5,000.00').last()).toBeVisible()
  await button(page, 'Next').click()
  // The press that moves money names whom, and with which key.
  await expect(page.getByText(/^Binance · Ready · \w{4}\.+\w{4}$/)).toBeVisible()

  await button(page, 'Agree and Start Copying').click()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()
  expect(await orders(app)).toEqual([])
  await app.fault({ path: '/v3/bot/create', loseAnswer: true })
  // The list doesn't know the new bot at first.
  await app.fault({ path: '/v3/copier/mine', text: '{"status":200,"data":{"bots":[]}}', times: 2 })
  await button(page, 'Agree and Start Copying').dblclick()
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()
  const [order, ...more] = await orders(app)
  expect(more).toEqual([])
  expect(order!.body).toMatchObject({
    name: 'OrcaLeader',
    copy_key_id: orca,
    settings: { mirror: true, stop_loss: 12.5, take_profit: 40 },
  })
  await expect(heading(page, 'Congratulations!')).toBeVisible()
  await expect(page.getByText(/positions that your Copy Leader holds/)).toBeVisible()
  await expect(page.getByText(/as soon as your Copy Leader/)).toBeHidden()
  await button(page, 'I Understand!').click()
  await expect(page.getByText(/Ready to give/)).toHaveCount(0)
  await expect(page.getByText('OrcaLeader').filter({ visible: true }).first()).toBeVisible()
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  await expect(heading(page, 'Terms and Conditions')).toBeHidden()
})

test('nobody agrees to terms unseen; a refusal and a failed server are told, and the next press starts the copy', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'picky@example.com' })
  await openScreen(page, `StartCopy&id=${orca}`)
  await app.fault({ path: '/v3/copier/terms', envelope: { status: 5000, error: 'Not now.' } })
  await goToTerms(page, 'Good, without IPs')
  await closeAlert(page, 'Not now.')
  const agreement = page.getByRole('checkbox', { name: /I confirm/ })
  await expect(agreement).toBeDisabled()
  await button(page, 'Try Again').click()
  await expect(page.getByText('What copy trading does')).toBeVisible()

  const start = page.getByRole('dialog').getByRole('button', { name: 'Start Copying' })
  await button(page, 'Agree and Start Copying').click()
  await start.click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect(await orders(app)).toEqual([])
  await agreement.click()
  await button(page, 'Agree and Start Copying').click()

  const refusal = { status: 6012, error: 'The last seat has just been taken.' }
  await app.fault({ path: '/v3/bot/create', envelope: refusal })
  await start.click()
  await closeAlert(page, refusal.error)
  await app.fault({ path: '/v3/bot/create', http: 500 })
  await start.click()
  await closeAlert(page, 'An unexpected server error has occurred.')
  await start.click()
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()
  expect(await orders(app)).toHaveLength(3)
})

test('a stopped copy goes on with what its one review shows', async ({ app }) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openScreen(page, 'Copybot&id=b2301-8')
  await button(page, 'Resume').click()
  await expect(page.getByText('-10%')).toBeVisible()
  await button(page, 'Change settings').click()
  await button(page, 'Stop-Loss Set Up').click()
  await percentage(page).fill('')
  await button(page, 'Confirm').click()
  await expect(percentage(page)).toHaveValue('3')
  await percentage(page).fill('25')
  await button(page, 'Confirm').click()
  await expect(page.getByText('-25%')).toBeVisible()
  // No older review lies below.
  await page.goBack()
  await button(page, 'Resume').click()
  await expect(page.getByText('-10%')).toBeVisible()

  await button(page, 'Agree and Start Copying').click()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()
  await button(page, 'Agree and Start Copying').click()
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()
  const [order] = await orders(app)
  expect(order!.body).toMatchObject({ key_id: 'k2301-8', settings: { stop_loss: 10 } })
})

test('whoever presses again with another stop loss, after nobody heard that the copy started, is led to it', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await page.clock.install()
  await openScreen(page, 'Copybot&id=b2301-8')
  await button(page, 'Resume').click()
  const start = async () => {
    await button(page, 'Agree and Start Copying').click()
    await page.getByRole('checkbox', { name: /I confirm/ }).click()
    await button(page, 'Agree and Start Copying').click()
  }
  await app.fault({ path: '/v3/bot/create', loseAnswer: true })
  await page.route('**/v3/copier/info/*', route => route.abort())
  await start()
  const unknown = /No answer came/
  await waitOut(page, page.getByText(unknown))
  await closeAlert(page, unknown)
  await page.unrouteAll()

  await page.goBack()
  await button(page, 'Change settings').click()
  await button(page, 'Stop-Loss Set Up').click()
  await percentage(page).fill('25')
  await button(page, 'Confirm').click()
  await start()
  await closeAlert(
    page,
    'OrcaLeader: This copy is already running, with the settings that were sent first.',
  )
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()
  await expect(page.getByText('10.00%')).toBeVisible()
})

test('a copy that was unlinked elsewhere meanwhile begins anew, without a word on the old one', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openScreen(page, 'Copybot&id=b2301-8')
  await button(page, 'Resume').click()
  await button(page, 'Agree and Start Copying').click()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()
  await page.route('**/v3/bot/create', async route => {
    const unlink = { id: 'b2301-8', status: 'delete', close_position: true }
    await route.fetch({ url: `${app.service}/v3/bot/status`, postData: JSON.stringify(unlink) })
    await route.continue()
  })
  await button(page, 'Agree and Start Copying').click()
  await expect(heading(page, 'Congratulations!')).toBeVisible()
  // Longer than any alert takes to come.
  await page.waitForTimeout(1500)
  await expect(page.getByText('This bot has been deleted.')).toHaveCount(0)
})

test('whoever goes back while the store is asked for its version stays there', async ({ app }) => {
  const page = await app.open({ signedInAs: 'newcomer@example.com' })
  await openScreen(page, `CopyLeader&id=${orca}`)
  await button(page, 'Start Copy Trading').first().click()
  await page.getByRole('radio', { name: /Ready/ }).click()
  const store = '/store/apps/details'
  await app.fault({ path: store, delayMs: 1500 })
  const answer = page.waitForResponse(response => response.url().includes(store))
  await button(page, 'Next').click()
  await page.goBack()
  await answer
  await page.waitForTimeout(500)
  await expect(heading(page, 'OrcaLeader').first()).toBeVisible()
  await expect(heading(page, 'Mirror Mode Set Up')).toHaveCount(0)
})

test('the key that is marked stays the one, however long the store takes', async ({ app }) => {
  const page = await app.open({ signedInAs: 'picky@example.com' })
  await openScreen(page, `StartCopy&id=${orca}`)
  await page.getByRole('radio', { name: 'Good, without IPs' }).click()
  await app.fault({ path: '/store/apps/details', delayMs: 1500 })
  await button(page, 'Next').click()
  await expect(page.getByRole('radio', { name: 'Money in the spot wallet' })).toBeDisabled()
  await expect(heading(page, 'Mirror Mode Set Up')).toBeVisible()
})

test('a key that is still being read is not called empty, and can copy as soon as it has been', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'newcomer@example.com' })
  await page.clock.install()
  await changeData(page, '/me', me => ({
    ...me,
    keys: me.keys.map((key: object) => ({ ...key, is_first_time: true })),
  }))
  await changeData(page, '/copier/keys/*', keys =>
    keys.map((key: object) => ({ ...key, current_balance: 0, total_balance: 0 })),
  )
  await page.reload()
  await openScreen(page, `StartCopy&id=${orca}`)
  await expect(page.getByRole('radio', { name: /^Connecting Ready.* Balance - / })).toBeVisible()
  await expect(page.getByText(/Insufficient balance/)).toHaveCount(0)
  await page.unrouteAll()
  await page.clock.runFor(10_000)
  await expect(page.getByRole('radio', { name: /^Valid Ready.* Balance \$5,000.00/ })).toBeVisible()
})

test('a key on which a copy starts is disconnected only after a look at that copy', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openScreen(page, 'Copybot&id=b2301-8')
  await button(page, 'Resume').click()
  await button(page, 'Agree and Start Copying').click()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()
  const letThrough = await holdAnswer(page, '/bot/create')
  await button(page, 'Agree and Start Copying').click()

  await openScreen(page, 'ApiList')
  await button(page, 'Details Stopped by hand, lost 80').click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await expect(page.getByText('Are you sure you want to delete this API key?')).toBeVisible()
  await expect(button(page, 'Disconnect')).toBeDisabled()
  expect(await app.requests('/v3/key/delete/k2301-8')).toEqual([])
  letThrough()
  await expect(button(page, 'Go to Copy Trading')).toBeVisible()
})
