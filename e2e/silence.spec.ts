import type { Page } from '@playwright/test'
import { closeAlert, closeDialog } from './steps/closeAlert'
import { expect, test, type App } from './steps/fixtures'
import { waitOut } from './steps/waitOut'

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true })
const openScreen = (app: App, page: Page, screen: string) =>
  app.follow(page, `qor://open?link=navigate_screen&route=${screen}`)

type Change = {
  signedInAs: string
  /** What is asked of the service, and by what name the user is told of it. */
  path: string
  name: string
  /** Goes to where the change is made. */
  open: (app: App, page: Page) => Promise<void>
  /** Makes it, from there. */
  press: (page: Page) => Promise<void>
  place: string
  /** The last words once it is done. */
  end: string | RegExp
}

const changes: Record<string, Change> = {
  'a key': {
    signedInAs: 'second@example.com',
    path: '/key',
    name: 'Bybit',
    place: 'Exchanges',
    async open(app, page) {
      await openScreen(app, page, 'ApiCreateContainer&exchange=bybit')
      await page.getByRole('textbox', { name: 'API Key' }).fill('noip-1')
      await page.getByRole('textbox', { name: 'API Secret' }).fill('my-secret')
      await page.getByRole('checkbox').click()
      await button(page, 'Register').click()
    },
    press: async () => {},
    end: 'Successfully connected API key!',
  },
  'a copy': {
    signedInAs: 'bots@example.com',
    path: '/bot/create',
    name: 'OrcaLeader',
    place: 'Copy Trading',
    async open(app, page) {
      await openScreen(app, page, 'Copybot&id=b2301-8')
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
    async open(app, page) {
      await openScreen(app, page, 'Copybot&id=b2301-1')
      await button(page, 'Stop Copy Trading').click()
      await page.getByRole('radio', { name: /Close Position/ }).click()
    },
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
    async open(app, page) {
      await openScreen(app, page, 'LeaderControl&id=k2101-1')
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
    async open(_app, page) {
      await page.getByRole('tab', { name: 'Portfolio', exact: true }).click()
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
  test(`${what} that nobody answers for is told as unknown, and one that takes 13 seconds is done`, async ({
    app,
  }) => {
    const { signedInAs, path, name, place, end, press } = change
    const page = await app.open({ signedInAs, height: 2000, stored: { show_add_widget: true } })
    await page.clock.install()
    let isReached = false
    await page.route(`**/v3${path}`, async route => {
      if (!isReached) return
      const response = await route.fetch()
      await page.clock.runFor(13_000)
      await route.fulfill({ response })
    })
    await change.open(app, page)
    const sent = page.waitForRequest(`**/v3${path}`)
    await press(page)
    await sent
    const told = page.getByText(`${name}: No answer came from Quillorn.`)
    await page.clock.runFor(29_000)
    await expect(told).toHaveCount(0)
    // The time-out, and then the looks.
    await waitOut(page, told)
    await expect(told).toContainText(`“${place}”`)
    await button(page, 'Confirm').click()
    await expect(told).toBeHidden()

    isReached = true
    if (what === 'a key') await button(page, 'Retry').click()
    else await press(page)
    await expect(page.getByText(end)).toBeVisible()
  })
}
