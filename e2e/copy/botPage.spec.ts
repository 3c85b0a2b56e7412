import type { Page, Route } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { changeData } from '../steps/changeData'
import { closeAlert, closeDialog } from '../steps/closeAlert'
import { button, heading } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'
import { leaveAndReturn } from '../steps/leaveAndReturn'
import { selectedTab, tabBar } from '../steps/tabBar'
import { waitOut } from '../steps/waitOut'

const openBot = (app: App, page: Page, id: string) =>
  app.follow(page, `qor://open?link=copy_bot&id=${id}`)

const changes = async (app: App) =>
  (await app.requests('/v3/bot/status')).map(({ body }) => body as Record<string, unknown>)

const failed = 'An unexpected server error has occurred.'
const refused = { status: 6011, error: "Bot can't be found" }

/** Chooses what becomes of the positions of the bot on the page, which raises a question. */
async function askToStop(page: Page, positions: 'Keep Position' | 'Close Position') {
  await button(page, 'Stop Copy Trading').click()
  await page.getByRole('radio', { name: positions }).click()
  await button(page, positions).click()
}

/** The first press is refused, the second meets a failed server, and the answer to the third is lost. */
async function pressThrice(app: App, page: Page, path: string, press: () => Promise<void>) {
  await app.fault({ path, envelope: refused })
  await press()
  await closeAlert(page, refused.error)
  await app.fault({ path, http: 500 })
  await press()
  await closeAlert(page, failed)
  await app.fault({ path, loseAnswer: true })
  await press()
}

test('a running bot stops, though it is refused, the server fails and the answer is lost', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  // A push message names the key; what is sent names the bot.
  await openBot(app, page, 'k2301-2')
  await button(page, 'Stop Copy Trading').click()
  const sheet = page.getByRole('dialog', { name: 'Stop Copy Trading' })
  await expect(sheet.getByRole('button', { name: 'Select Option' })).toBeDisabled()
  await sheet.getByRole('radio', { name: /Keep Position/ }).click()
  const stop = async () => {
    await sheet.getByRole('button', { name: 'Keep Position' }).click()
    await closeAlert(page, 'keep all your open positions')
  }

  await pressThrice(app, page, '/v3/bot/status', stop)
  await expect(page.getByText('Copy Trading has been suspended.')).toBeVisible()
  await expect(heading(page, 'LeaderWithTheLongestName_')).toBeHidden()
  const pause = { id: 'b2301-2', status: 'pause', close_position: false }
  expect(await changes(app)).toEqual([pause, pause, pause])

  await openBot(app, page, 'b2301-2')
  await expect(page.getByText('Generating invoice')).toBeVisible()
  await expect(button(page, 'Stop Copy Trading')).toBeHidden()
})

test('a stopped bot is unlinked once, after its positions are named, though it is refused, the server fails and the answer is lost', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await expect(heading(page, 'OrcaLeader')).toBeVisible()
  // A push message names the key; what is sent names the bot.
  await openBot(app, page, 'k2301-10')
  const unlink = async () => {
    await button(page, 'Unlink').click()
    await expect(page.getByText('Unlink HomelessLeader?')).toBeVisible()
    await closeDialog(
      page,
      /2 positions will be closed:\nBTC Long 0\.\d+\nETH Short 0\.\d+$/,
      'Unlink',
    )
  }

  await button(page, 'Unlink').click()
  await closeDialog(page, 'TwentyFiveLettersInAName! will stop copying for good.', 'Cancel')
  expect(await changes(app)).toEqual([])
  await pressThrice(app, page, '/v3/bot/status', unlink)
  // One screen back, not two.
  await expect(heading(page, 'OrcaLeader')).toBeVisible()
  const order = { id: 'b2301-10', status: 'delete', close_position: true }
  expect(await changes(app)).toEqual([order, order, order])
  // Nothing asks for what is gone, which would be refused.
  const asked = await app.requests()
  const end = asked.findLastIndex(({ url }) => url === '/v3/bot/status')
  expect(asked.slice(end).filter(({ url }) => url.includes('2301-10'))).toEqual([])
  await expect(page.getByRole('dialog')).toHaveCount(0)

  await openBot(app, page, 'b2301-10')
  await closeAlert(page, 'This bot has been deleted.')
  await expect(heading(page, 'OrcaLeader')).toBeVisible()
})

test('whoever is elsewhere when a bot is unlinked finds no page of it on coming back', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await expect(heading(page, 'OrcaLeader')).toBeVisible()
  await openBot(app, page, 'b2301-9')
  await button(page, 'Unlink').click()
  const letThrough = await holdAnswer(page, '/bot/status')
  await closeDialog(page, 'No positions are open.', 'Unlink')
  await openBot(app, page, 'b2301-2')
  await expect(heading(page, 'LeaderWithTheLongestName_')).toBeVisible()
  const list = app.requests('/v3/copier/mine')
  letThrough()
  const known = (await list).length
  await expect
    .poll(async () => (await app.requests('/v3/copier/mine')).length)
    .toBeGreaterThan(known)
  await page.keyboard.press('Escape')
  await expect(heading(page, 'OrcaLeader')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('a page that is refused while its bot is unlinked leaves the last word to the unlinking', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-9')
  await button(page, 'Unlink').click()
  const letThrough = await holdAnswer(page, '/bot/status')
  await closeDialog(page, 'No positions are open.', 'Unlink')
  await expect.poll(() => changes(app)).toHaveLength(1)
  await tabBar(page).getByRole('tab', { name: 'Portfolio' }).click()
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()
  const refusal = page.waitForResponse(/copier\/info/)
  await tabBar(page).getByRole('tab', { name: 'Leaderboard' }).click()
  await refusal
  const nextRefusal = page.waitForResponse(/copier\/info/)
  await leaveAndReturn(page)
  await nextRefusal
  // Longer than an alert takes to come.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  letThrough()
  await expect(page.getByText('The copy has been unlinked.')).toBeVisible()
  await expect(button(page, 'Unlink')).toHaveCount(0)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('a stopped bot goes on as before, though it is refused, the server fails and the answer is lost', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-8')
  await button(page, 'Resume').click()
  await expect(page.getByText('-10%')).toBeVisible()
  const resume = () => button(page, 'Agree and Start Copying').click()
  await resume()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()

  await pressThrice(app, page, '/v3/bot/create', resume)
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()
  const [order, ...more] = await app.requests('/v3/bot/create')
  expect(order!.body).toMatchObject({
    key_id: 'k2301-8',
    copy_key_id: 'k2351-1',
    settings: { mirror: false, stop_loss: 10, take_profit: 0 },
  })
  expect(more).toHaveLength(2)

  await openBot(app, page, 'b2301-8')
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()
  await expect(button(page, 'Loss recovery policy applied')).toBeVisible()
})

test('a reload that fails changes nothing on the page, and one that is refused closes it', async ({
  app,
}) => {
  const info = '/v3/copier/info/b2301-1'
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await expect(page.getByText('Running')).toBeVisible()
  await app.fault({ path: '/v3/copier/info/b2301-2', http: 500, times: 0 })
  await openBot(app, page, 'b2301-2')
  await expect(button(page, 'Try Again')).toBeVisible()
  await expect(page.getByText('Stopped')).toBeHidden()

  await app.fault({ path: info, http: 500, times: 2 })
  const asked = (await app.requests(info)).length
  // Whoever comes back gets the bot as it is now.
  await page.keyboard.press('Escape')
  await expect.poll(async () => (await app.requests(info)).length).toBe(asked + 3)
  await expect(page.getByText('Running')).toBeVisible()
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()

  await openBot(app, page, 'b2301-3')
  await expect(heading(page, 'WonLeader')).toBeVisible()
  await app.fault({ path: info, envelope: { status: 5034, error: 'This bot has been deleted.' } })
  await page.keyboard.press('Escape')
  await closeAlert(page, 'This bot has been deleted.')
  await expect(heading(page, 'OrcaLeader')).toBeHidden()
})

test('a bot in a state that is new to the app reads neither running nor stopped, and can be stopped', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  const anew = (bot: object) => ({ ...bot, status: 'rebalancing' })
  await changeData(page, '/copier/info/*', anew)
  await changeData(page, '/copier/mine', ({ bots }) => ({ bots: bots.map(anew) }))
  const state = page.getByText(/^(Running|Stopped)$/)
  await openBot(app, page, 'b2301-1')
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()
  await expect(state).toHaveCount(0)

  await tabBar(page).getByRole('tab', { name: 'Copy Trading' }).click()
  await expect(page.getByText('Current Balance').last()).toBeVisible()
  await expect(state).toHaveCount(0)
})

test('a message about another bot opens that one, and withdraws the question about this one', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await askToStop(page, 'Close Position')
  await expect(page.getByText('close all your open positions')).toBeVisible()

  const data = { kind: 'bot.error.6003', key_id: 'k2301-2', account_id: '2301' }
  await app.push({ data, opened: true })
  await expect(heading(page, 'LeaderWithTheLongestName_')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(heading(page, 'OrcaLeader')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect(await changes(app)).toEqual([])
})

test('whoever has gone to another bot reads which one has stopped', async ({ app }) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await askToStop(page, 'Keep Position')
  const letThrough = await holdAnswer(page, '/bot/status')
  await closeAlert(page, 'keep all your open positions')
  await openBot(app, page, 'b2301-2')
  await expect(heading(page, 'LeaderWithTheLongestName_')).toBeVisible()
  letThrough()
  await expect(page.getByText('OrcaLeader: Copy Trading has been suspended.')).toBeVisible()
  await expect(heading(page, 'LeaderWithTheLongestName_')).toBeVisible()
})

test('a stop stands still until its end, which tells what became of the positions', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await button(page, 'Stop Copy Trading').click()
  const sheet = page.getByRole('dialog', { name: 'Stop Copy Trading' })
  const keep = sheet.getByRole('radio', { name: /Keep Position/ })
  await keep.click()
  const letThrough = await holdAnswer(page, '/bot/status')
  await sheet.getByRole('button', { name: 'Keep Position' }).click()
  await closeAlert(page, 'keep all your open positions')
  await expect(sheet.getByRole('radio', { name: /Close Position/ })).toBeDisabled()
  await expect(sheet.getByRole('button', { name: 'Cancel' })).toBeDisabled()
  await expect(keep).toBeChecked()

  // Nobody is locked in.
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  await button(page, 'Stop Copy Trading').click()
  await expect(sheet).toBeHidden()
  letThrough()
  await expect(
    page.getByText('OrcaLeader: Copy Trading has been suspended. 2 positions stay open.'),
  ).toBeVisible()
})

test('a bot that stops by itself takes the question with it, and its positions are not called closed', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await page.clock.install()
  await openBot(app, page, 'b2301-1')
  // The service stops the bot, and loses its answer and the order to close.
  await page.route('**/v3/bot/status', async route => {
    const postData = { ...route.request().postDataJSON(), close_position: false }
    await route.fetch({ postData: JSON.stringify(postData) })
    await route.abort()
  })
  await askToStop(page, 'Close Position')
  await closeAlert(page, 'close all your open positions')
  const truth = 'OrcaLeader: Copy Trading has been suspended, but 2 positions are still open.'
  await waitOut(page, page.getByText(truth))
  await closeAlert(page, truth)
  await expect(button(page, 'Stop Copy Trading')).toBeHidden()

  await openBot(app, page, 'b2301-2')
  await askToStop(page, 'Close Position')
  const question = page.getByText('close all your open positions')
  await expect(question).toBeVisible()
  const stop = { id: 'b2301-2', status: 'pause', close_position: false }
  await callElsewhere(app, 'POST', '/v3/bot/status', stop)
  // The page loads the bot again by itself.
  await page.clock.runFor(30_000)
  await expect(question).toBeHidden()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('the page of a bot shows that it has stopped as soon as a message says so', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()
  const stop = { id: 'b2301-1', status: 'pause', close_position: false }
  await callElsewhere(app, 'POST', '/v3/bot/status', stop)
  await app.push({ data: { kind: 'bot.error.6003', account_id: '2301' } })
  // By itself the page asks every 30 seconds.
  await expect(page.getByText('Stopped', { exact: true })).toBeVisible({ timeout: 15_000 })
})

test('a bot that was stopped reads so in the list, however late that is', async ({ app }) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-2')
  await changeData(page, '/copier/mine', ({ bots }) => ({
    bots: bots.map((bot: { id: string }) =>
      bot.id === 'b2301-2' ? { ...bot, status: 'running' } : bot,
    ),
  }))
  await askToStop(page, 'Keep Position')
  const answered = page.waitForResponse('**/v3/copier/mine')
  await closeAlert(page, 'keep all your open positions')
  await answered
  await page.getByRole('tab', { name: 'Copy Trading' }).click()
  const bot = page.getByRole('link', { name: /^LeaderWithTheLongestName_/ })
  await expect(bot.getByText('Stopped')).toBeVisible()
  // It is asked for again soon.
  await page.waitForResponse('**/v3/copier/mine')
  await expect(bot.getByText('Stopped')).toBeVisible()
})

test('a question goes once the positions that it names have changed', async ({ app }) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await page.clock.install()
  await openBot(app, page, 'b2301-10')
  await button(page, 'Unlink').click()
  const question = page.getByText(/2 positions will be closed:/)
  await expect(question).toBeVisible()
  await changeData(page, '/copier/info/*', bot => ({ ...bot, positions: bot.positions.slice(1) }))
  await page.clock.runFor(30_000)
  await expect(question).toBeHidden()
  await page.clock.runFor(1000)
  await button(page, 'Unlink').click()
  await closeDialog(page, /This position will be closed:\nETH Short/, 'Cancel')
})

test('whoever closes positions of a bot that was stopped elsewhere hears that they are open', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  await openBot(app, page, 'b2301-1')
  await askToStop(page, 'Close Position')
  await page.route('**/v3/bot/status', async route => {
    const postData = { ...route.request().postDataJSON(), close_position: false }
    await route.fetch({ postData: JSON.stringify(postData) })
    await route.continue()
  })
  await closeAlert(page, /2 positions will be closed:\nBTC Long .*\nETH Short .*$/)
  await closeAlert(page, 'but 2 positions are still open.')
  await expect(button(page, 'Stop Copy Trading')).toBeHidden()
})

test('a refusal waits for the account that it is for, and names the copy', async ({ app }) => {
  const page = await app.open({ signedInAs: ['bots@example.com', 'trader@example.com'] })
  await openBot(app, page, 'b2301-1')
  await askToStop(page, 'Keep Position')
  await app.fault({ path: '/v3/bot/status', envelope: refused })
  const letThrough = await holdAnswer(page, '/bot/status')
  await closeAlert(page, 'keep all your open positions')
  const ofOther = { kind: 'post', post_id: '7', account_id: '1' }
  await app.push({ data: ofOther, opened: true })
  await expect(heading(page, 'Post')).toBeVisible()
  const answered = page.waitForResponse('**/v3/bot/status')
  letThrough()
  await answered
  // Longer than any alert takes to come.
  await page.waitForTimeout(600)
  await expect(page.getByRole('dialog')).toHaveCount(0)

  const data = { kind: 'bot.error.6003', key_id: 'k2301-2', account_id: '2301' }
  await app.push({ data, opened: true })
  const told = page.getByRole('dialog').getByText(`OrcaLeader: ${refused.error}`)
  await expect(told).toBeVisible()
  // Who is led to another account before they have read it finds it on coming back.
  await app.push({ data: ofOther, opened: true })
  await expect(heading(page, 'Post')).toBeVisible()
  await expect(told).toHaveCount(0)
  await app.push({ data, opened: true })
  await closeAlert(page, `OrcaLeader: ${refused.error}`)
  await expect(heading(page, 'LeaderWithTheLongestName_')).toBeVisible()
})

test('a bot is not resumed while it is unlinked, and not unlinked while it is resumed', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'bots@example.com' })
  const inBox = page.getByRole('button', { name: /Copy Trading period has ended. Resume/ })
  await openBot(app, page, 'b2301-8')
  await button(page, 'Resume').click()
  await button(page, 'Agree and Start Copying').click()
  await page.getByRole('checkbox', { name: /I confirm/ }).click()
  await app.fault({ path: '/v3/bot/create', delayMs: 3000 })
  await button(page, 'Agree and Start Copying').click()
  await openBot(app, page, 'b2301-8')
  await expect(button(page, 'Unlink')).toBeDisabled()
  await expect(inBox).toHaveCount(0)
  await expect(button(page, 'Stop Copy Trading')).toBeVisible()

  await openBot(app, page, 'b2301-7')
  const everyResume = page.getByRole('button', { name: /Resume/ })
  await expect(everyResume).toHaveCount(2)
  const letThrough = await holdAnswer(page, '/bot/status')
  await button(page, 'Unlink').click()
  await closeDialog(page, /No positions are open/, 'Unlink')
  await expect(everyResume).toHaveCount(1)
  await expect(everyResume).toBeDisabled()
  letThrough()
  await expect(everyResume).toHaveCount(0)
  expect(await changes(app)).toHaveLength(1)
})

const unpaidInvoices = '**/v3/payment/invoices?status=pending'

/** Presses "Resume" for somebody with an unpaid invoice, while the service keeps silent about that. */
async function resumeInSilence(app: App) {
  const page = await app.open({ signedInAs: 'owes-for-another@example.com' })
  await openBot(app, page, 'b2820-1')
  await expect(button(page, 'Resume')).toBeVisible()
  await page.waitForLoadState('networkidle')
  const asked: Route[] = []
  await page.route(unpaidInvoices, route => void asked.push(route))
  await button(page, 'Resume').click()
  await expect(button(page, 'Unlink')).toBeDisabled()
  await expect.poll(() => asked.length).toBeGreaterThan(0)
  return { page, asked }
}

const nothing = { json: { status: 200, data: [] } }

test('whoever seems to owe something is told so only after another look, which is under way once', async ({
  app,
}) => {
  const { page, asked } = await resumeInSilence(app)
  const before = asked.length
  const toPay = page.getByRole('dialog').getByRole('button', { name: 'Pay Invoice' })
  await button(page, 'Resume').click()
  await page.getByRole('button', { name: /Copy Trading.* Resume$/ }).click()
  await expect(toPay).toHaveCount(0)
  expect(asked).toHaveLength(before)
  await Promise.all(asked.map(route => route.abort()))
  await expect(toPay).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(toPay).toHaveCount(0)

  await page.route(unpaidInvoices, route => route.fulfill(nothing))
  await button(page, 'Resume').click()
  await expect(button(page, 'Agree and Start Copying')).toBeVisible()
})

test('whoever has left before it is known that they may resume stays where they are', async ({
  app,
}) => {
  const { page, asked } = await resumeInSilence(app)
  await tabBar(page).getByRole('tab', { name: 'Portfolio' }).click()
  await expect(selectedTab(page, 'Portfolio')).toBeVisible()
  await Promise.all(asked.map(route => route.fulfill(nothing)))
  // Longer than any screen takes to come.
  await page.waitForTimeout(1000)
  await expect(button(page, 'Agree and Start Copying')).toHaveCount(0)
})
