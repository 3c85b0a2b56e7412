import { expect, test } from '../../e2e/steps/fixtures'
import { openScreen } from '../../e2e/steps/followLink'
import { tabBar } from '../../e2e/steps/tabBar'
import { letters } from './paint'
import { browserSide } from './sides'

test.use({ deviceScaleFactor: 2, contextOptions: { reducedMotion: 'reduce' } })

test('the screens that the README shows', async ({ app, browser }) => {
  const page = await app.open({
    signedInAs: 'trader@example.com',
    width: 360,
    height: 800,
    // Nothing speaks up unasked.
    stored: { show_add_widget: true, timeline_promotion: true, adjust_profit: true },
  })
  await page.addStyleTag({ content: letters })
  const openTab = (name: string) => tabBar(page).getByRole('tab', { name }).click()

  const images: string[] = []
  /** Takes a picture of the screen that has this text, once all of it is there. */
  const take = async (text: string) => {
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible()
    await page.waitForFunction(() => [...document.images].every(({ complete }) => complete))
    await browserSide(page).settle()
    const picture = await page.screenshot()
    images.push(`<img src="data:image/png;base64,${picture.toString('base64')}">`)
  }
  await take('HarbourLeader')
  await openTab('Portfolio')
  await take('Token Distribution')
  await openTab('Copy Trading')
  await openScreen(page, 'Copybot&id=b1-1')
  await take('Copying since')
  await openScreen(page, 'CopyLeader&id=k5-1')
  await take('Start Copy Trading')

  const strip = await browser.newPage()
  await strip.setContent(`
    <style>
      main { display: flex; gap: 24px; width: max-content }
      img { width: 360px; border: 2px solid #8888; border-radius: 28px }
    </style>
    <main>${images.join('')}</main>`)
  const path = 'phone/pictures/readme.webp'
  await strip.locator('main').screenshot({ path, quality: 90, omitBackground: true })
})
