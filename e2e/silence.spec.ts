/*
 * Checks what the app says and does when the service stays silent after a change. The user must
 * hear that the outcome is unknown, and must neither be told of a failure nor make the same thing
 * twice by pressing again. The table of changes goes through one common test; the others cover a
 * late answer, a list that recovers by itself, and things that are added. The page's clock is
 * replaced, so the long waits are run through rather than sat out, and it has to be installed
 * before the request is sent.
 */
import type { Page } from '@playwright/test'
import { closeAlert, closeDialog } from './steps/closeAlert'
import { button, tab } from './steps/find'
import { expect, test } from './steps/fixtures'
import { linkTo, openScreen } from './steps/followLink'
import { holdAnswer } from './steps/holdAnswer'
import { waitOut } from './steps/waitOut'

/**
 * The common test calls open, then press, and after the silence pressAgain or, without one, press
 * again. So press has to work a second time from where the first one left the screen.
 */
type Change = {
  signedInAs: string
  /** What is asked of the service, and by what name the user is told of it. */
  path: string
  name: string
  /** Goes to where the change is made. */
  open: (page: Page) => Promise<void>
  /** Makes it, from there. */
  press: (page: Page) => Promise<void>
  /** Makes it once more, where that looks otherwise after a failure. */
  pressAgain?: (page: Page) => Promise<void>
  /**
   * The screen that the message names in quotation marks as the place to look.
   */
  place: string
  /** The screen itself tells of a failure, without an alert. */
  isToldInPlace?: boolean
  /** The last words once it is done. */
  end: string | RegExp
}

const changes: Record<string, Change> = {
  'a key': {
    signedInAs: 'second@example.com',
    path: '/key',
    name: 'Bybit',
    place: 'Exchanges',
    isToldInPlace: true,
    // The last step here already sends the key, which is why press has nothing left to do.
    async open(page) {
      await openScreen(page, 'ApiCreateContainer&exchange=bybit')
      await page.getByRole('textbox', { name: 'API Key' }).fill('noip-1')
      await page.getByRole('textbox', { name: 'API Secret' }).fill('my-secret')
      await page.getByRole('checkbox').click()
      await button(page, 'Register').click()
    },
    press: async () => {},
    pressAgain: page => button(page, 'Retry').click(),
    end: 'Successfully connected API key!',
  },
  'a copy': {
    signedInAs: 'bots@example.com',
    path: '/bot/create',
    name: 'OrcaLeader',
    place: 'Copy Trading',
    async open(page) {
      await openScreen(page, 'Copybot&id=b2301-8')
      await button(page, 'Resume').click()
      await button(page, 'Agree and Start Copying').click()
      await page.getByRole('checkbox', { name: /I confirm/ }).click()
    },
    press: page => button(page, 'Agree and Start Copying').click(),
    end: 'Congratulations!',
  },
  'a stop': {
    signedInAs: 'bots@example.com',
    path: '/bot/status',
    name: 'OrcaLeader',
    place: 'Copy Trading',
    async open(page) {
      await openScreen(page, 'Copybot&id=b2301-1')
      await button(page, 'Stop Copy Trading').click()
      await page.getByRole('radio', { name: /Close Position/ }).click()
    },
    // The question that follows belongs to the press, as the request is sent only after it. The
    // same question comes again the second time.
    async press(page) {
      await button(page, 'Close Position').click()
      await closeAlert(page, 'close all your open positions')
    },
    end: 'OrcaLeader: Copy Trading has been suspended. No positions are open.',
  },
  'a resignation': {
    signedInAs: 'twin@example.com',
    path: '/copyleader/stop',
    name: 'NorthStar',
    place: 'Copy Trading',
    async open(page) {
      await openScreen(page, 'LeaderControl&id=k2101-1')
      await button(page, 'Resign as Leader').click()
    },
    press: page =>
      page.getByRole('dialog').getByRole('button', { name: 'Resign as Leader' }).click(),
    end: 'NorthStar: The Copy Leader has been suspended.',
  },
  'a closed position': {
    signedInAs: 'every-asset@example.com',
    path: '/operation/position/close',
    name: 'SOL',
    place: 'Portfolio',
    async open(page) {
      await tab(page, 'Portfolio').click()
      for (const key of [/^Binance/, /^Bybit/]) await button(page, key).click()
      await button(page, /^SOL\s*Futures/).click()
    },
    async press(page) {
      await button(page, 'Market Close').click()
      await closeDialog(page, 'at the market price', 'Close')
    },
    end: 'SOL: Your position was successfully closed.',
  },
}

for (const [what, change] of Object.entries(changes)) {
  test(`${what} that nobody answers for is told as unknown, and as done once it is`, async ({
    app,
  }) => {
    const { signedInAs, path, name, place, isToldInPlace, end, press } = change
    const page = await app.open({ signedInAs, height: 2000 })
    await page.clock.install()
    // Holds the first request until a second one comes. It also marks that the first has been
    // sent.
    let makeIt: (() => Promise<unknown>) | undefined
    // The first request is left without any answer, neither passed on nor aborted, so the app sees
    // pure silence. The route has to be there before open, because the key is sent in there.
    await page.route(`**/v3${path}`, async route => {
      if (!makeIt) {
        makeIt = () => route.fetch()
        return
      }
      // The service gets to the first only now, and refuses the second.
      await makeIt()
      await route.continue()
    })
    await change.open(page)
    await press(page)
    // The request has to be on its way before the clock is moved, or the seconds would pass before
    // the app had begun to wait.
    await expect.poll(() => makeIt).toBeDefined()
    // An alert may come up over any screen and so names what it is about. On its own screen the
    // message does without that.
    const about = isToldInPlace ? '' : `${name}: `
    const told = page.getByText(`${about}No answer came from Quillorn.`)
    // After 29 seconds the app must still be waiting, and say nothing.
    await page.clock.runFor(29_000)
    await expect(told).toHaveCount(0)
    // The time-out, and then the looks.
    await waitOut(page, told)
    await expect(told).toContainText(`“${place}”`)
    if (!isToldInPlace) {
      await button(page, 'Confirm').click()
      await expect(told).toBeHidden()
    }

    // This press is refused, since the first request has just been carried out ahead of it. The
    // app has to see that the change is made and report success instead of the refusal.
    await (change.pressAgain ?? press)(page)
    await expect(page.getByText(end)).toBeVisible()
  })
}

test('an answer that takes 13 seconds is heard', async ({ app }) => {
  const { signedInAs, path, open, press } = changes['a copy']!
  const page = await app.open({ signedInAs })
  await page.clock.install()
  await app.fault({ path: `/v3${path}`, envelope: { status: 6012, error: 'No seat is left.' } })
  // The fault sets what the service answers, and this holds that answer back until it is let
  // through.
  const letThrough = await holdAnswer(page, path)
  await open(page)
  await press(page)
  // Far longer than an answer usually takes, yet within the time the app has to wait.
  await page.clock.runFor(13_000)
  letThrough()
  await closeAlert(page, 'OrcaLeader: No seat is left.')
  // The app must not have sent the copy a second time while it waited.
  expect(await app.requests(`/v3${path}`)).toHaveLength(1)
})

test('what was done in silence shows by itself once the service answers again', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'trader@example.com',
    link: 'qor://x?link=price_alarm_list',
  })
  await page.clock.install()
  const alarm = page.getByRole('switch', { name: /^BTCUSDT is above/ })
  await expect(alarm).toBeChecked()

  // The service makes the change and only the answer is lost.
  await app.fault({ path: '/v3/pricealarm_edit', loseAnswer: true })
  // The list can't be read either, so the app has no way to find out. The pattern doesn't cover
  // the path of the edit, which has to get through.
  await page.route('**/v3/pricealarm', route => route.abort())
  await alarm.click()
  await waitOut(page, page.getByText('BTCUSDT: No answer came from Quillorn.'))
  await button(page, 'Confirm').click()
  // Nobody could tell that the alarm is off, so the switch stays as it was last known.
  await expect(alarm).toBeChecked()

  await page.unroute('**/v3/pricealarm')
  // No press in between: the app has to look again by itself and then show the alarm as off.
  await waitOut(page, page.getByRole('switch', { name: /^BTCUSDT is above/, checked: false }))
})

/**
 * Here path is where the thing is sent, and list is where the app can see whether it has arrived.
 * For an alarm the two are the same.
 */
const additions = [
  {
    what: 'an alarm',
    link: linkTo('PriceAlarmList&exchange=binance&symbol=SOLUSDT'),
    path: '/pricealarm',
    list: '/pricealarm',
    submit: 'Add Alert',
    // Its sheet waits for another press, and closes.
    async end(page: Page) {
      await button(page, 'Add Alert').last().click()
      await expect(page.getByRole('dialog')).toHaveCount(0)
    },
  },
  {
    what: 'a comment',
    link: 'qor://x?link=post&id=7',
    path: '/comment',
    list: '/comments/7',
    text: 'A thought',
    submit: 'Send',
    // What was found is written no more.
    end: (page: Page) => expect(page.getByRole('textbox')).toHaveValue(''),
  },
]

for (const { what, link, path, list, text, submit, end } of additions) {
  test(`${what} that was made in silence isn't made again by another press`, async ({ app }) => {
    const price = { exchange: 'binance', symbol: 'SOLUSDT', price: 150 }
    await app.call('POST', '/__sandbox/prices', price)
    const page = await app.open({ signedInAs: 'trader@example.com', link })
    await page.clock.install()
    const field = page.getByRole('textbox')
    if (text) await field.fill(text)
    // For the alarm nothing is typed, so this waits until its field has been filled in by the app.
    await expect(field).not.toHaveValue('')

    await app.fault({ path: `/v3${path}`, method: 'POST', loseAnswer: true })
    // Only reading is cut off. A plain abort would also stop the alarm itself from being sent, as
    // it goes to the same address as its list.
    await page.route(`**/v3${list}`, route =>
      route.request().method() === 'GET' ? route.abort() : route.continue(),
    )
    // The second press finds out no more than the first.
    for (let press = 0; press < 2; press++) {
      await button(page, submit).last().click()
      await waitOut(page, page.getByText('No answer came from Quillorn.'))
      await button(page, 'Confirm').click()
      // The old message has to be gone, or the next round would take it for its own.
      await expect(page.getByText('No answer came from Quillorn.')).toBeHidden()
    }
    await page.unroute(`**/v3${list}`)
    // Listens before the clock moves, as the app may ask for the list as soon as it does.
    const loaded = page.waitForResponse(`**/v3${list}`)
    await page.clock.runFor(60_000)
    await loaded

    await end(page)
    const sent = await app.requests(`/v3${path}`)
    // Reads of the alarm list are noted under the same path, so only what was posted is counted.
    // After all the presses that has to be one.
    expect(sent.filter(({ method }) => method === 'POST')).toHaveLength(1)
  })
}
