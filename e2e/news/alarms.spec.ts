import type { Locator, Page } from '@playwright/test'
import { closeAlert, closeDialog } from '../steps/closeAlert'
import { drag } from '../steps/drag'
import { button } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { leaveAndReturn } from '../steps/leaveAndReturn'
import { tapTwice } from '../steps/tapTwice'
import { touchBreak } from '../steps/touchBreak'
import { typeOver } from '../steps/typeOver'
import { waitOut } from '../steps/waitOut'

const alarms = '/v3/pricealarm'

const sheet = (page: Page) => page.getByRole('dialog')
const target = (page: Page) => page.getByRole('textbox', { name: 'Enter Target Price' })
const add = (page: Page) => sheet(page).getByRole('button', { name: 'Add Alert' }).click()

const setPrice = (app: App, symbol: string, price: number) =>
  app.call('POST', '/__sandbox/prices', { exchange: 'binance', symbol, price })

const openAlarms = (app: App, options: Parameters<App['open']>[0] = {}) =>
  app.open({
    signedInAs: 'trader@example.com',
    link: 'qor://x?link=price_alarm_list',
    ...options,
  })

/** What the service was asked to make, without its headers. */
const made = async (app: App) =>
  (await app.requests(alarms)).filter(({ method }) => method === 'POST').map(({ body }) => body)

test('an alarm is made key by key from a row of the table, as the sheet shows it', async ({
  app,
}) => {
  await setPrice(app, 'SOLUSDT', 131.27)
  const page = await app.open({
    signedInAs: 'trader@example.com',
    link: 'qor://x?link=market',
  })
  await page.getByRole('button', { name: 'SOLUSDT: Alert' }).click()
  await expect(target(page)).toHaveValue('131.27')
  await expect(sheet(page).getByText('is above')).toBeVisible()

  // The price that the field began with goes with the first key.
  await expect(target(page)).toBeFocused()
  for (const [key, text] of [
    ['Backspace', ''],
    ['1', '1.00'],
    ['2', '12.00'],
    [',', '12.'],
    ['5', '12.5'],
    ['0', '12.50'],
    ['0', '12,500.00'],
  ] as const) {
    await page.keyboard.press(key)
    await expect(target(page)).toHaveValue(text)
  }
  await expect(sheet(page).getByText('is above')).toBeVisible()
  await target(page).blur()
  await typeOver(target(page), '125.5')
  await expect(sheet(page).getByText('is below')).toBeVisible()
  await add(page)
  await expect(sheet(page)).toHaveCount(0)
  expect(await made(app)).toEqual([
    { exchange: 'binance', symbol: 'SOLUSDT', action: 'below', price: 125.5 },
  ])
  await expect(page.getByText('SOLUSDT: The alert has been added.')).toBeVisible()
  await expect(button(page, /^SOLUSDT is below \$125.50/)).toBeVisible()
})

for (const [symbol, value, typed, price] of [
  ['KRW', 0.00072, '250,000', 180],
  ['BTC', 89_412.5, '0.003', 268.2375],
] as const) {
  test(`what is sent is what the sheet shows, in ${symbol}`, async ({ app }) => {
    await setPrice(app, 'SOLUSDT', 131.27)
    const { data } = await app.call('GET', `/v3/currency/${symbol}`)
    const page = await openAlarms(app, { stored: { 'app-currency': JSON.stringify(data) } })
    await openScreen(page, 'PriceAlarmList&exchange=binance&symbol=SOLUSDT')
    // Untouched, the price itself.
    await expect(target(page)).toHaveValue(/\d/)
    const untouched = Number((await target(page).inputValue()).replaceAll(',', '')) * value
    expect(Math.abs(untouched - 131.27)).toBeLessThan(0.001)
    await add(page)
    await expect(sheet(page)).toHaveCount(0)

    await openScreen(page, 'PriceAlarmList&exchange=binance&symbol=SOLUSDT')
    await expect(target(page)).toHaveValue(/\d/)
    await typeOver(target(page), typed)
    await expect(sheet(page).getByText('is above')).toBeVisible()
    await add(page)
    await expect(sheet(page)).toHaveCount(0)
    const pair = { exchange: 'binance', symbol: 'SOLUSDT' }
    expect(await made(app)).toEqual([
      { ...pair, action: untouched < 131.27 ? 'below' : 'above', price: expect.closeTo(untouched) },
      { ...pair, action: 'above', price: expect.closeTo(price, 6) },
    ])
  })
}

test('a small phone shows every digit of a very small target', async ({ app }) => {
  await setPrice(app, 'SOLUSDT', 0.0000248007)
  const page = await openAlarms(app, { width: 320 })
  await openScreen(page, 'PriceAlarmList&exchange=binance&symbol=SOLUSDT')
  await expect(target(page)).toHaveValue('0.0000248007')
  const cutOff = await target(page).evaluate(field => field.scrollWidth - field.clientWidth)
  expect(cutOff).toBe(0)
})

const rowOf = (page: Page, text: RegExp) => page.getByRole('button', { name: text })

test('a coin at a dollar has alarms by less than a cent, and their copies too', async ({ app }) => {
  await setPrice(app, 'SOLUSDT', 1.002)
  const page = await openAlarms(app)
  await openScreen(page, 'PriceAlarmList&exchange=binance&symbol=SOLUSDT')
  await expect(target(page)).toHaveValue('1.002')
  await expect(sheet(page).getByText('$1.002')).toBeVisible()
  await add(page)
  await rowOf(page, /^SOLUSDT is above \$1\.002/).press('Enter')
  await button(page, 'Duplicate').click()
  await expect(target(page)).toHaveValue('1.002')
  await expect(sheet(page).getByText('is above')).toBeVisible()
})

/** A refusal and a failed server. */
const wrongs = [{ envelope: { status: 5099, error: 'Not today.' } }, { http: 500 }]
const unchanged = /Not today\.|Nothing has changed|server error/

test('an alarm is switched, and stays as it was when that fails', async ({ app }) => {
  const page = await openAlarms(app)
  const knob = page.getByRole('switch', { name: /^BTCUSDT is above/ })
  await expect(knob).toBeChecked()
  for (const wrong of wrongs) {
    await app.fault({ path: '/v3/pricealarm_edit', ...wrong })
    await knob.click()
    await closeAlert(page, unchanged)
    await expect(knob).toBeChecked()
  }
  // The service did it, and only its answer is lost.
  await app.fault({ path: '/v3/pricealarm_edit', loseAnswer: true })
  await knob.click()
  await expect(knob).not.toBeChecked()
  await expect(knob).toBeEnabled()
  await expect(sheet(page)).toHaveCount(0)
  await knob.click()
  await expect(knob).toBeChecked()
  await expect(knob).toBeEnabled()
  expect((await app.requests('/v3/pricealarm_edit')).map(({ body }) => body)).toEqual([
    ...Array.from({ length: 3 }, () => ({ id: '1-1', is_active: false })),
    { id: '1-1', is_active: true },
  ])
})

test('an alarm is copied, and deleted behind a swipe', async ({ app }) => {
  const page = await openAlarms(app)
  await setPrice(app, 'BTCUSDT', 96_000)
  const row = rowOf(page, /^BTCUSDT is above/)
  const action = (name: string) => button(page, name)

  await drag(page, row, -30, 0)
  await expect(action('Duplicate')).toHaveCount(0)
  const next = rowOf(page, /^KRW-ETH/)
  const place = await next.boundingBox()
  await drag(page, row, -150, 0)
  await expect(action('Delete')).toBeVisible()
  // The text gives way to the actions, and nothing below gives way to the text.
  expect(await next.boundingBox()).toEqual(place)
  await expect(row.getByText('BTCUSDT', { exact: true })).toBeInViewport({ ratio: 1 })
  await action('Duplicate').click()
  // The target is the alarm's own, and the way to it follows from the price of now.
  await expect(target(page)).toHaveValue('95,000.00')
  await expect(sheet(page).getByText('is below')).toBeVisible()
  for (const wrong of wrongs) {
    await app.fault({ path: alarms, method: 'POST', ...wrong })
    await add(page)
    await closeAlert(page, unchanged)
    await expect(target(page)).toHaveValue('95,000.00')
  }
  await app.fault({ path: alarms, method: 'POST', loseAnswer: true })
  await add(page)
  await expect(sheet(page)).toHaveCount(0)
  const copy = rowOf(page, /^BTCUSDT is below/)
  await expect(copy).toBeVisible()
  expect(await made(app)).toHaveLength(3)

  const remove = async () => {
    await copy.press('Enter')
    await action('Delete').click()
  }
  for (const wrong of wrongs) {
    await app.fault({ path: `${alarms}/*`, ...wrong })
    await remove()
    await closeAlert(page, unchanged)
    await expect(copy).toBeVisible()
  }
  await app.fault({ path: `${alarms}/*`, loseAnswer: true })
  await remove()
  await expect(copy).toHaveCount(0)
  await expect(rowOf(page, /^KRW-ETH/)).toBeVisible()
})

test('a second tap on "Delete" reaches no other alarm', async ({ app }) => {
  const page = await openAlarms(app)
  const [first, next] = [
    rowOf(page, /^BTCUSDT is above/),
    page.getByRole('switch', { name: /^KRW-ETH/ }),
  ]
  await first.press('Enter')
  await tapTwice(button(page, 'Delete'))
  await expect(first).toHaveCount(0)
  await expect(next).toBeChecked()
  expect(await app.requests('/v3/pricealarm_edit')).toEqual([])
})

test('the triggered alarms are cleared after a question', async ({ app }) => {
  const page = await openAlarms(app)
  const clear = async (answer: string) => {
    await page.getByRole('link', { name: 'Clear All' }).click()
    await closeDialog(page, 'Are you sure you want to delete all triggered', answer)
  }
  const triggered = page.getByRole('heading', { name: 'Triggered' })
  // What was just switched off goes too: the question shows it among them.
  await page.getByRole('switch', { name: /^KRW-ETH/ }).click()
  await expect(page.getByRole('switch', { name: /^KRW-ETH/ })).toBeEnabled()
  const topOf = async (element: Locator) => (await element.boundingBox())!.y
  expect(await topOf(rowOf(page, /^KRW-ETH/))).toBeLessThan(await topOf(triggered))
  await clear('Cancel')
  expect(await topOf(rowOf(page, /^KRW-ETH/))).toBeGreaterThan(await topOf(triggered))
  for (const wrong of wrongs) {
    await app.fault({ path: `${alarms}/triggered`, ...wrong })
    await clear('Confirm')
    await closeAlert(page, unchanged)
    await expect(triggered).toBeVisible()
  }
  await app.fault({ path: `${alarms}/triggered`, loseAnswer: true })
  await clear('Confirm')
  await expect(triggered).toHaveCount(0)
  await expect(page.getByRole('heading', { name: 'Active' })).toBeVisible()
  expect(await app.requests(`${alarms}/triggered`)).toHaveLength(3)
})

test('nothing is asked when no alarm is off any more', async ({ app }) => {
  const page = await openAlarms(app)
  for (const name of [/^DOGEUSDT/, /^BTC-USDT/, /^PEPEUSDT/]) {
    const knob = page.getByRole('switch', { name })
    await knob.click()
    await expect(knob).toBeChecked()
    await expect(knob).toBeEnabled()
  }
  await page.getByRole('link', { name: 'Clear All' }).click()
  await expect(page.getByRole('heading', { name: 'Triggered' })).toHaveCount(0)
  await expect(sheet(page)).toHaveCount(0)
})

const push = (kind: string, opened: boolean) => (app: App) =>
  app.push({ data: { kind, account_id: '1' }, opened })

for (const [event, happen] of [
  ['its push arrives', push('alert.price.above', false)],
  ['its push is opened', push('price-alarm', true)],
  ['the app comes back', (_app: App, page: Page) => leaveAndReturn(page)],
] as const) {
  test(`an alarm that has just rung is loaded when ${event} above the list`, async ({ app }) => {
    const page = await openAlarms(app)
    await expect(rowOf(page, /^BTCUSDT is above/)).toBeVisible()
    await setPrice(app, 'BTCUSDT', 95_500)
    await happen(app, page)
    await expect(rowOf(page, /^BTCUSDT is above .*Binance, /)).toBeVisible()
  })
}

test('an alarm that rings while an older list is on its way isn’t called active', async ({
  app,
}) => {
  const page = await openAlarms(app)
  await expect(rowOf(page, /^BTCUSDT is above/)).toBeVisible()
  await app.call('DELETE', '/__sandbox/requests')
  const answer = await holdAnswer(page, '/pricealarm')
  await leaveAndReturn(page)
  await expect.poll(() => app.requests(alarms)).not.toEqual([])
  await setPrice(app, 'BTCUSDT', 95_500)
  await push('alert.price.above', false)(app)
  answer()
  await expect(rowOf(page, /^BTCUSDT is above .*Binance, /)).toBeVisible()
})

test('an alarm that rings while the list comes for the first time isn’t called active', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const answer = await holdAnswer(page, '/pricealarm', 1)
  await openScreen(page, 'PriceAlarmList')
  await expect.poll(() => app.requests(alarms)).toHaveLength(1)
  await setPrice(app, 'BTCUSDT', 95_500)
  await push('alert.price.above', false)(app)
  await expect.poll(() => app.requests(alarms)).toHaveLength(2)
  answer()
  await expect(rowOf(page, /^BTCUSDT is above .*Binance, /)).toBeVisible()
})

test('an alarm that is added while the list comes anew for another one stays in it', async ({
  app,
}) => {
  const page = await openAlarms(app)
  await openScreen(page, 'PriceAlarmList&exchange=binance&symbol=SOLUSDT')
  await expect(target(page)).toHaveValue(/\d/)
  await app.call('DELETE', '/__sandbox/requests')
  const answer = await holdAnswer(page, '/pricealarm', 1)
  await push('alert.price.above', false)(app)
  await expect.poll(() => app.requests(alarms)).not.toEqual([])
  await add(page)
  await expect(rowOf(page, /^SOLUSDT is/)).toBeVisible()
  answer()
  await page.waitForTimeout(500)
  await expect(rowOf(page, /^SOLUSDT is/)).toBeVisible()
})

test('a row that a reload moves under the finger takes no tap', async ({ app }) => {
  const page = await openAlarms(app)
  await expect(rowOf(page, /^BTCUSDT is above/)).toBeVisible()
  await setPrice(app, 'BTCUSDT', 95_500)
  const paused = touchBreak(page)
  await leaveAndReturn(page)
  await paused
  await expect(rowOf(page, /^BTCUSDT is above .*Binance, /)).toBeVisible()
})

test('an old price says that it is old, and why', async ({ app }) => {
  await setPrice(app, 'SOLUSDT', 131.27)
  const page = await openAlarms(app)
  await page.clock.install()
  await openScreen(page, 'PriceAlarmList&exchange=binance&symbol=SOLUSDT')
  const current = sheet(page).getByText('↑$131.27')
  await waitOut(page, current)
  await app.fault({ path: '/v3/pair_price', http: 500, times: 0 })
  await page.clock.runFor(4000)
  await expect(current).toBeVisible()
  await waitOut(page, sheet(page).getByText('Last known price: $131.27'))
  await expect(current).toHaveCount(0)
  await expect(sheet(page).getByText(/server error/)).toBeVisible()
})
