import { mergeTests, type Page } from '@playwright/test'
import { test as inBrowser } from '../../e2e/steps/fixtures'
import { bars } from '../device/nativeViews'
import { test as onPhone } from '../fixtures'
import { compareTexts } from './compareTexts'
import { letters, paint } from './paint'
import { readTexts } from './readTexts'
import { browserSide, phoneSide, walkTo } from './sides'
import { readWanted } from './wanted'

const test = mergeTests(onPhone, inBrowser).extend({
  // Both sides show the same world.
  sandbox: ({ servers }, use) => use(servers.sandbox),
})

/** Nothing speaks up unasked. */
const heard = { show_add_widget: true, timeline_promotion: true }

/** Lays pictures side by side on one sheet, each at its height. */
async function saveSheet(page: Page, pictures: { picture: Buffer; top: number }[], path: string) {
  const images = pictures.map(
    ({ picture, top }) =>
      `<img src="data:image/png;base64,${picture.toString('base64')}" style="margin-top: ${top}px">`,
  )
  const style = 'display: flex; gap: 12px; align-items: start; width: max-content; background: #888'
  await page.setContent(`<body style="margin: 0"><main style="${style}">${images.join('')}</main>`)
  await page.locator('main').screenshot({ path })
}

for (const { name, looks, ...scene } of readWanted(JSON.parse(process.env.PICTURES ?? '[]')))
  test(name, async ({ start, app, browser }) => {
    const pictures: { picture: Buffer; top: number }[] = []
    const told: string[] = []
    const canvas = await browser.newPage()

    for (const { language, theme, width, height } of looks) {
      const signedInAs = scene.account || undefined
      const stored = { ...heard, language, 'app-theme': theme }
      const [phone, page] = await Promise.all([
        start({ signedInAs, stored, screen: { width, height } }),
        app.open({
          signedInAs,
          stored,
          width,
          // A page has no bars of the system's.
          height: height - bars.top - bars.bottom,
        }),
      ])
      await page.addStyleTag({ content: letters })
      await Promise.all(
        [phoneSide(phone), browserSide(page)].map(side =>
          walkTo(scene, side).catch(({ message }) => told.push(message)),
        ),
      )

      await canvas.setViewportSize({ width, height })
      await canvas.setContent(paint(phone))
      pictures.push(
        { picture: await canvas.screenshot(), top: 0 },
        { picture: await page.screenshot(), top: bars.top },
      )
      const differences = compareTexts(await readTexts(canvas), await readTexts(page))
      told.push(`${language}, ${theme}, ${width} by ${height}:`, ...differences)
    }

    await saveSheet(canvas, pictures, `pictures/${name}.png`)
    console.log([name, ...told].join('\n  '))
  })
