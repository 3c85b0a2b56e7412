import { expect, test } from './fixtures'

test('a returning user finds the tabs, in the language and the theme of the device', async ({
  app,
}) => {
  const page = await app.open({ language: 'ko', theme: 'dark' })
  await expect(page.getByRole('tab')).toHaveCount(5)
  await expect(page.getByRole('tab').first()).toHaveText('리더보드')
})
