import type { Locator, Page } from '@playwright/test'
import { registry } from '../src/app/registry'
import { linkRules, SCREEN } from '../src/app/routes'
import { eventsOf, expect, test, traceOf } from './steps/fixtures'
import { openScreen, withParameters } from './steps/followLink'
import { codeFor } from './steps/mail'
import { tabBar } from './steps/tabBar'

const open = registry.filter(({ route }) => linkRules[route] !== 'never')
const atOnce = 10
/** What is seen of the screens that tell the analytics nothing of themselves. */
const silent: Partial<Record<string, (page: Page) => Locator>> = {
  [SCREEN.ApiSelection]: page => page.getByRole('radiogroup'),
  [SCREEN.SettingsDeveloper]: page => page.getByRole('switch', { name: 'Developer Mode' }),
  [SCREEN.NetworkLogViewer]: page => page.getByText(/^No requests/),
  [SCREEN.TestContainer]: page => page.getByText('Go To intercom'),
  [SCREEN.CopyLeaderboard]: page => page.getByRole('switch', { name: 'Favorite' }),
}

/** How often a screen has told the analytics that it is shown: one that is refused closes at once. */
const drawnScreens = async (page: Page) =>
  (await eventsOf(page)).filter(name => name.startsWith('[SCREEN]')).length

async function expectInTab(page: Page, route: string, hidesTabBar = false) {
  await expect
    .poll(async () => (await traceOf(page, 'trackView')).at(-1), { message: `${route} is in view` })
    .toEqual([route])
  await expect(tabBar(page)).toBeVisible({ visible: !hidesTabBar })
}

for (let from = 0; from < open.length; from += atOnce) {
  const entries = open.slice(from, from + atOnce)

  test(`the screens from ${entries[0]?.route} to ${entries.at(-1)?.route} open by their names`, async ({
    app,
  }) => {
    const page = await app.open({
      signedInAs: 'trader@example.com',
      stored: { KEY_ENABLE_DEVELOPER_MODE: true },
    })
    for (const { route, hidesTabBar } of entries) {
      const before = await drawnScreens(page)
      await openScreen(page, withParameters(route))
      await expectInTab(page, route, hidesTabBar)
      if (silent[route]) {
        await expect(silent[route](page)).toBeVisible()
      } else {
        await expect
          .poll(() => drawnScreens(page), { message: `${route} draws` })
          .toBeGreaterThan(before)
      }
    }
  })
}

test('the steps to a new password open one after the other, in the tab as well', async ({
  app,
}) => {
  const email = 'trader@example.com'
  const page = await app.open({ signedInAs: email })
  await openScreen(page, SCREEN.FindPassword)
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await expectInTab(page, SCREEN.CodeConfirm)
  await page.getByRole('textbox', { name: 'Code' }).fill(await codeFor(app, email))
  await page.getByRole('button', { name: 'Continue' }).click()
  await expectInTab(page, SCREEN.SettingPassword)
})
