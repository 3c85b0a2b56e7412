import type { Page } from '@playwright/test'
import { drag } from '../steps/drag'
import { heading } from '../steps/find'
import { eventsOf, expect, test, traceOf } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'
import { returnLater } from '../steps/returnLater'

const trader = 'trader@example.com'

const pills = (page: Page) => page.getByRole('tablist').first().getByRole('tab')
const openOrder = (page: Page) => page.getByRole('button', { name: 'Edit menu order' }).click()

test('the pages stand in the order that the user saves, also after a restart', async ({ app }) => {
  const page = await app.open()
  const save = page.getByRole('button', { name: 'Save' })
  const card = (name: string) => page.getByRole('slider', { name })
  await expect(pills(page)).toHaveText(['', 'Mine+', /HOT/, 'Copy', /League/, 'All'])

  // Nothing has been moved, so there is nothing to save.
  await openOrder(page)
  await expect(save).toBeDisabled()
  await card('All').press('ArrowUp')
  await page.keyboard.press('Escape')
  await expect(save).toBeHidden()
  await expect(pills(page).last()).toHaveText('All')

  await pills(page).last().click()
  await openOrder(page)
  await card('Mine+').press('ArrowDown')
  const { height } = (await card('All').boundingBox())!
  await drag(page, card('All'), 0, -6 * height, () =>
    expect.poll(() => traceOf(page, 'tick')).toHaveLength(1),
  )
  await expect(card('All')).toHaveAttribute('aria-valuetext', '1 / 5')
  await save.click()
  await expect(page.getByText('Your changes have been saved.')).toBeVisible()

  const saved = ['', 'All', /HOT/, 'Mine+', 'Copy', /League/]
  await expect(pills(page)).toHaveText(saved)
  await expect(heading(page, 'Leaderboard')).toBeVisible()
  await page.reload()
  await expect(pills(page)).toHaveText(saved)
})

test('the pill of a promoted league glows until its page is open', async ({ app }) => {
  const page = await app.open()
  const league = page.getByRole('tab', { name: 'League' })
  // The glow lies over the pill with a text of its own.
  await expect(league.getByText('League')).toHaveCount(2)
  await league.click()
  await expect(league.getByText('League')).toHaveCount(1)
  await expect(league).toHaveAttribute('aria-selected', 'true')
  expect(await eventsOf(page)).toContain('(action) leaderboard__tab_league_promoted')
})

test('a trader is followed from a row, wherever they stand, and no longer', async ({ app }) => {
  await app.fault({ path: '/v3/following/1', http: 500 })
  const page = await app.open({ signedInAs: trader })
  const buttons = page.getByRole('button', { name: 'Follow HarbourLeader' })
  await expect(buttons.first()).toBeDisabled()
  const expectFollowed = async (isFollowed: boolean, isBusy = false) => {
    for (const button of await buttons.all()) {
      await expect(button).toHaveAttribute('aria-busy', String(isBusy))
      await expect(button).toHaveAttribute('aria-pressed', String(isFollowed))
    }
  }
  await expect(buttons.nth(2)).toBeAttached()
  await expectFollowed(false)

  await app.fault({ path: '/v3/follow', http: 500 })
  await buttons.first().click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expectFollowed(false)

  const answer = await holdAnswer(page, '/follow')
  await buttons.first().click()
  await expectFollowed(false, true)
  answer()
  await expect(page.getByText('Subscribed to HarbourLeader')).toBeVisible()
  await expectFollowed(true)
  const follows = await app.requests('/v3/follow')
  expect(follows.at(-1)?.body).toEqual({ followee_id: '5', receive_notification: false })

  await buttons.first().click()
  await expect(page.getByText('Unfollowed and removed')).toBeVisible()
  await expectFollowed(false)
})

test('whoever joins a league stands in its ranking at once', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader960@example.com' })
  const place = page.getByRole('link', { name: /^5 .*42km/ })
  await page.getByRole('button', { name: 'Next' }).first().click()
  await page.getByRole('button', { name: 'Join now' }).first().click()
  await expect(place).toBeVisible()
})

test('a league that has been joined says so also while nothing newer can be read', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: trader })
  await page.getByRole('button', { name: 'Next' }).first().click()
  await expect(page.getByText('Open Cup').first()).toBeVisible()
  await app.fault({ path: '/v3/league', http: 500, times: 0 })
  await page.getByRole('button', { name: 'Join now' }).first().click()
  await expect(page.getByText('You will now be participating in the Open Cup.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Joined' }).first()).toBeVisible()
})

test('a league that has been joined from its banner stays in view and says so until its end', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: trader })
  await page.getByRole('button', { name: 'Next' }).first().click()
  await expect(page.getByText('Open Cup').first()).toBeVisible()
  await page.getByRole('button', { name: 'Join now' }).first().click()
  await expect(page.getByText('You will now be participating in the Open Cup.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Joined' }).first()).toBeVisible()
  await expect(page.getByText('Open Cup').first()).toBeVisible()

  await returnLater(page, 30 * 24)
  await expect(page.getByText('Ended').first()).toBeVisible()
  await expect(page.getByRole('button', { name: 'Joined' })).toHaveCount(0)
})
