import type { Locator, Page } from '@playwright/test'
import { button, tab } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

const scene = (page: Page, name: string) => page.getByRole('dialog', { name })
const press = (page: Page, name: string) => button(page, name).click({ timeout: 10_000 })

test('a newcomer is led to the first key, forward and back, and out', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'second@example.com',
    width: 320,
    height: 568,
    stored: { KEY_API_REGISTER_DONE: false },
  })
  await tab(page, 'Portfolio').click()
  const first = scene(page, 'What happens if I link')
  await expect(first).toBeVisible()
  const leftOf = async (element: Locator) => (await element.boundingBox())?.x ?? NaN
  const distance = async () =>
    Math.abs((await leftOf(first)) - (await leftOf(page.getByText('+ Add exchanges'))))
  for (const width of [820, 320]) {
    await page.setViewportSize({ width, height: width === 820 ? 1100 : 568 })
    // The light reaches a little beyond the link.
    await expect.poll(distance).toBeLessThan(7)
  }
  await page.keyboard.press('Escape')
  for (const title of ['Select an Exchange', 'Fast API Connection', 'Generate an API key']) {
    const next = button(page, 'Next')
    await next.click()
    // The second of two presses.
    await next.click({ force: true, timeout: 300 }).catch(() => {})
    await expect(scene(page, title)).toBeVisible()
    await expect(next).toBeInViewport({ ratio: 1 })
  }
  await press(page, 'Next')
  await expect(scene(page, 'Import Your API key')).toBeVisible()
  await press(page, 'Previous')
  await press(page, 'Previous')
  await expect(scene(page, 'Fast API Connection')).toBeVisible()

  await scene(page, 'Fast API Connection').getByRole('button', { name: 'Close' }).click()
  await page.getByRole('dialog', { name: 'Exit the guide' }).getByText('Close').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  await expect(page.getByTestId('rank-row').first()).toBeVisible()
})

test('a link ends a tour, and what it opens can be used', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'second@example.com',
    stored: { KEY_API_REGISTER_DONE: false },
  })
  await tab(page, 'Portfolio').click()
  await expect(scene(page, 'What happens if I link')).toBeVisible()
  await openScreen(page, 'SearchUser')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('searchbox').or(page.getByRole('textbox')).first().click()
})

test('the feed shows once what posts earn, and nobody is held there', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'trader@example.com',
    width: 320,
    height: 568,
    stored: { TIMELINE_LP_DONE: false },
  })
  const feed = page.getByRole('tab', { name: 'Timeline' })
  await feed.click()
  await expect(scene(page, 'Like a Post on the Timeline')).toBeVisible()
  await expect(page.getByText(/^Like \d/).first()).toBeInViewport({ ratio: 1 })
  await press(page, 'Next')
  await expect(scene(page, 'Write a Post on the Timeline')).toBeVisible()
  await press(page, 'Finish')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.reload()
  await feed.click()
  await expect(button(page, /^Like/).first()).toBeVisible()
  await page.waitForTimeout(1500)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('the new tabs are pointed out until the board is left', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'second@example.com',
    stored: { coachMarkNewAccount: false },
  })
  const mark = page.getByText('Your profile is now split')
  await openScreen(page, 'MainLeaderboard2')
  await expect(mark).toBeVisible()
  // The second tap doesn't go to the header below.
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).dblclick()
  await expect(mark).toBeHidden()
  const main = tab(page, 'Main').last()
  await expect(main).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('tab', { name: 'Account' }).click()
  await openScreen(page, 'MainLeaderboard2')
  await expect(main).toBeVisible()
  await expect(mark).toHaveCount(0)
})
