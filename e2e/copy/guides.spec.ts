import { button } from '../steps/find'
import { expect, test, traceOf } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

test('each question of the guides opens an article of its own, and support a log-in', async ({
  app,
}) => {
  const page = await app.open()
  const questions = page.getByRole('link', { name: /\?$|rules$/ }).locator('visible=true')
  for (const [guide, count] of [
    ['GuideCopyTrading', 4],
    ['GuideCopyLeading', 7],
  ] as const) {
    await openScreen(page, guide)
    await expect(questions).toHaveCount(count)
    for (const question of await questions.all()) {
      const article = page.waitForEvent('popup')
      await question.click()
      await (await article).close()
    }
  }
  const articles = (await traceOf(page, 'presentArticle')).flat()
  expect(new Set(articles).size).toBe(11)
  await page.getByRole('link', { name: 'Support' }).locator('visible=true').click()
  await expect(button(page, /Google/)).toBeVisible()
})
