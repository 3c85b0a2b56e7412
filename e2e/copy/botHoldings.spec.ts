import type { Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { tapTwice } from '../steps/tapTwice'

async function openBot(app: App, id: string) {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openScreen(page, `Copybot&id=${id}`)
  await expect(page.getByText('Asset Summary')).toBeVisible()
  return page
}

test('a new bot has nothing to show but its money', async ({ app }) => {
  const page = await openBot(app, 'b2301-3')
  await expect(page.getByText('No positions')).toBeVisible()
  await expect(page.getByText('No data available.')).toHaveCount(2)
  await expect(page.getByText('Only the KRW market is supported.')).toBeVisible()
  await expect(page.getByRole('link', { name: /^See / })).toHaveCount(0)
  await expect(page.getByRole('combobox')).toHaveCount(0)
})

test('positions and earnings that the service leaves out are unknown, and not none', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await changeData(page, '/copier/info/*', bot => ({
    ...bot,
    positions: undefined,
    earning: undefined,
  }))
  await openScreen(page, 'Copybot&id=b2301-1')
  // The history, which is loaded by itself, comes last.
  await expect(page.getByText(/\/USDT$/)).toHaveCount(5)
  await expect(page.getByText(/^No (positions|data available\.)$/)).toHaveCount(0)
})

test('of a long run the page shows the newest, and leads to all of it', async ({ app }) => {
  const page = await openBot(app, 'b2301-1')
  await expect(page.getByText(/\/USDT$/)).toHaveCount(5)
  await expect(page.getByText(/^[A-Z][a-z]{2} \d\d, \d{4}$/)).toHaveCount(5)

  await page.getByRole('combobox', { name: 'Profit' }).click()
  await page.getByRole('option', { name: 'Balance' }).click()
  await expect(page.getByRole('combobox', { name: 'Balance' })).toBeVisible()

  const note = page.getByText('Only USD(S)-M Futures is supported.')
  await button(page, 'Current Assets').click()
  await expect(note).toHaveCount(0)
  await button(page, 'Current Assets').click()
  await expect(note).toBeVisible()

  await page.getByRole('link', { name: 'See All Earnings' }).click()
  await expect
    .poll(async () => (await app.requests('/v3/copier/earn/daily')).map(({ url }) => url))
    .toContainEqual(expect.stringContaining('bot_id=bill-b2301-1'))
  await page.goBack()
  await page.getByRole('link', { name: 'See Full History' }).click()
  await expect(page.getByText('Asset Summary')).toBeHidden()
})

test('the bot stands beside its leader, each by the size of the own account', async ({ app }) => {
  const page = await openBot(app, 'b2301-1')
  await button(page, 'Compare').click()
  const sheet = page.getByRole('dialog', { name: 'Compare' })
  await expect(sheet.getByText('0.05183838')).toBeVisible()
  await expect(sheet.getByText('0.55x')).toBeVisible()
  await expect(sheet.getByText('-1.3413')).toBeVisible()
  // The note comes last, and the sheet has to rise for it.
  await sheet.getByText('0.55x').hover()
  await expect(async () => {
    await page.mouse.wheel(0, 1000)
    const note = sheet.getByText(/^Updates could take/)
    await expect(note).toBeInViewport({ ratio: 1, timeout: 300 })
  }).toPass()
})

const percentage = (page: Page) => page.getByRole('textbox', { name: 'Stop-Loss %' })

async function openStopLoss(page: Page) {
  await button(page, 'Change settings').click()
  await page.getByRole('button', { name: 'Stop-Loss Set Up' }).click()
  await expect(percentage(page)).toBeVisible()
}

const expectStopLoss = (page: Page, text: string) =>
  expect(page.getByRole('button', { name: `Stop-Loss ${text} Take-Profit` })).toBeVisible()

const sent = async (app: App) => (await app.requests('/v3/copier/update')).map(({ body }) => body)

test('a limit changes with one request, and stays what it was when that is refused or fails', async ({
  app,
}) => {
  const page = await openBot(app, 'b2301-1')
  await openStopLoss(page)
  await percentage(page).fill('25')
  await app.fault({ path: '/v3/copier/update', envelope: { status: 5000, error: 'Not now.' } })
  await button(page, 'Save').click()
  await closeAlert(page, 'Not now.')
  await app.fault({ path: '/v3/copier/update', http: 500 })
  await button(page, 'Save').click()
  await closeAlert(page, /unexpected server error/)
  await expect(percentage(page)).toHaveValue('25')
  await expectStopLoss(page, '10.00%')

  const letThrough = await holdAnswer(page, '/copier/update')
  await button(page, 'Save').dblclick()
  await page.waitForTimeout(300)
  letThrough()
  await expect(percentage(page)).toBeHidden()
  await expectStopLoss(page, '25.00%')
  expect(await sent(app)).toEqual(Array(3).fill({ id: 'b2301-1', stop_loss: 25 }))

  await openStopLoss(page)
  await page.getByRole('checkbox', { name: 'Stop-Loss' }).click()
  await expect(percentage(page)).not.toBeEditable()
  await button(page, 'Save').click()
  await expectStopLoss(page, '-')
})

test('a change whose answer is lost counts when the service has made it', async ({ app }) => {
  const page = await openBot(app, 'b2301-1')
  await openStopLoss(page)
  await percentage(page).fill('12.5')
  await page.context().setOffline(true)
  await closeAlert(page, /You’re offline/)
  await button(page, 'Save').click()
  await closeAlert(page, /There was no internet connection/)
  await page.context().setOffline(false)
  await expect(percentage(page)).toHaveValue('12.5')

  await app.fault({ path: '/v3/copier/update', loseAnswer: true })
  await button(page, 'Save').click()
  await expect(percentage(page)).toBeHidden()
  await expectStopLoss(page, '12.50%')
  expect(await sent(app)).toHaveLength(1)
})

test('a limit is shown as it was saved, and as another device has changed it since', async ({
  app,
}) => {
  const page = await openBot(app, 'b2301-1')
  await openStopLoss(page)
  await percentage(page).fill('25')
  const answered = page.waitForResponse('**/v3/copier/info/*')
  await button(page, 'Save').click()
  await expectStopLoss(page, '25.00%')

  await answered
  await callElsewhere(app, 'POST', '/v3/copier/update', { id: 'b2301-1', stop_loss: 40 })
  // Whoever comes back to the page gets the bot as it is now.
  await openScreen(page, 'Wallet')
  await expect(page.getByRole('heading', { name: 'Wallet' })).toBeVisible()
  await page.keyboard.press('Escape')
  await expectStopLoss(page, '40.00%')
})

test('a limit that is changed on a second page of its bot is the same on the first one', async ({
  app,
}) => {
  const page = await openBot(app, 'b2301-1')
  await openStopLoss(page)
  await percentage(page).fill('25')
  await button(page, 'Save').click()
  await expectStopLoss(page, '25.00%')

  // A message names the key.
  await openScreen(page, 'Copybot&id=k2301-1')
  await expect(page.getByText('Asset Summary')).toHaveCount(2)
  await openStopLoss(page)
  await percentage(page).fill('30')
  const letThrough = await holdAnswer(page, '/copier/update')
  await button(page, 'Save').click()
  await page.keyboard.press('Escape')
  await expect(percentage(page)).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Asset Summary')).toHaveCount(1)
  await openStopLoss(page)
  await expect(percentage(page)).toHaveValue('30')
  letThrough()
  await page.keyboard.press('Escape')
  await expectStopLoss(page, '30.00%')
})

test('whoever sets a limit for a bot that has just stopped hears that', async ({ app }) => {
  const page = await openBot(app, 'b2301-1')
  await openStopLoss(page)
  await percentage(page).fill('25')
  await page.route('**/v3/copier/update', async route => {
    const stop = { id: 'b2301-1', status: 'pause', close_position: false }
    await route.fetch({ url: `${app.service}/v3/bot/status`, postData: JSON.stringify(stop) })
    await route.continue()
  })
  await button(page, 'Save').click()
  await closeAlert(page, 'OrcaLeader: Copy Trading has been suspended.')
  await expect(percentage(page)).toBeHidden()
})

test('only a percentage that the user has seen is sent', async ({ app }) => {
  const page = await openBot(app, 'b2301-1')
  await openStopLoss(page)
  for (const [typed, allowed] of [
    ['', '3'],
    ['500', '100'],
  ] as const) {
    await percentage(page).fill(typed)
    await tapTwice(button(page, 'Save'))
    await expect(percentage(page)).toHaveValue(allowed)
  }
  expect(await sent(app)).toEqual([])
  await button(page, 'Save').click()
  await expectStopLoss(page, '100.00%')
  expect(await sent(app)).toEqual([{ id: 'b2301-1', stop_loss: 100 }])

  await openStopLoss(page)
  await percentage(page).fill(' ２５ % ')
  await expect(percentage(page)).toHaveValue('25')
  await percentage(page).fill('')
  // No loss is 12,345 %, and none is shown with three decimals.
  await percentage(page).pressSequentially('12,345')
  await expect(percentage(page)).toHaveValue('12,34')
  await button(page, 'Save').click()
  await expectStopLoss(page, '12.34%')
})
