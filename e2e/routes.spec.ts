import { registry } from '../src/app/registry'
import { SCREEN } from '../src/app/routes'
import { expect, test, traceOf } from './fixtures'

// No link from outside may open the steps that set a password or sign in.
const closed: string[] = [SCREEN.CodeConfirm, SCREEN.SettingPassword]
const open = registry.map(({ route }) => route).filter(route => !closed.includes(route))
const atOnce = 10

for (let from = 0; from < open.length; from += atOnce) {
  const routes = open.slice(from, from + atOnce)

  test(`the screens from ${routes[0]} to ${routes.at(-1)} open by their names`, async ({ app }) => {
    const page = await app.open({
      signedInAs: 'trader@example.com',
      stored: { KEY_ENABLE_DEVELOPER_MODE: true },
    })
    for (const route of routes) {
      const url = `${app.service}/web/en/terms`
      await app.follow(page, `qor://open?link=navigate_screen&route=${route}&id=7&url=${url}`)
      await expect
        .poll(async () => (await traceOf(page, 'trackView')).at(-1), {
          message: `${route} is in view`,
        })
        .toEqual([route])
      await expect(page.locator('body')).toContainText(/\S/)
    }
  })
}
