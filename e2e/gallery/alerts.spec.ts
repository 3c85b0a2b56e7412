import type { Locator, Page } from '@playwright/test'
import { button } from '../steps/find'
import { eventsOf, expect, test } from '../steps/fixtures'
import { showSystemBar } from '../steps/systemBar'

/** Two presses of a key, the second while the window already fades out. */
const pressTwice = (target: Locator) =>
  target.evaluate((node: HTMLElement) => {
    node.click()
    node.click()
  })

const alertEvents = async (page: Page) =>
  (await eventsOf(page)).filter(name => /gallery|replaced|next/.test(name))

test('an alert closes by its buttons or by a touch, and says how', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelAlert', width: 1000 })
  const alert = page.getByRole('dialog', { name: 'Stop copying?' })
  const log = page.getByTestId('gallery-log')
  const open = async (name: string) => {
    await button(page, name).tap()
    await expect(alert).toBeVisible()
  }

  await open('two buttons')
  await page.keyboard.press('Escape')
  await expect(alert).toBeVisible()
  await alert.getByRole('button', { name: 'Confirm' }).tap()
  await expect(alert).toBeHidden()
  const lines = (await log.innerText()).split('\n').map(line => line.split(' ').at(-2))
  expect(lines.filter(line => line?.startsWith('on') || line?.startsWith('optional'))).toEqual([
    'onDismiss',
    'optionalButton.onPress',
    'onPress',
  ])

  await open('two buttons')
  await pressTwice(alert.getByRole('button', { name: 'Cancel' }))
  await expect(button(page, 'two buttons')).toBeFocused()
  await open('no buttons')
  await alert.getByText('Your copy bot').tap()
  await open('closed by a button only')
  await alert.getByText('Your copy bot').tap()
  await page.touchscreen.tap(5, 5)
  await expect(alert).toBeVisible()
  await alert.getByRole('button').click()
  await expect(alert).toBeHidden()

  const [opened, confirmed, cancelled, dismissed] = [
    '[ALERT] gallery',
    '(action) gallery__confirm_pressed',
    '(action) gallery__cancel_pressed',
    '(action) gallery__dismissed',
  ]
  expect(await alertEvents(page)).toEqual([
    ...[opened, confirmed, dismissed],
    ...[opened, cancelled, dismissed],
    ...[opened, dismissed],
    ...[opened, confirmed, dismissed],
  ])
})

test('the second tap of the finger that has raised a question neither answers nor closes it', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelAlert', width: 1000 })
  await expect(button(page, 'two buttons')).toBeVisible()
  // The time between the two taps is the same on every machine.
  await page.clock.pauseAt(Date.now() + 1000)
  await button(page, 'two buttons').tap()
  await page.clock.runFor(400)
  await page.touchscreen.tap(5, 5)
  await page.clock.runFor(400)
  expect(await alertEvents(page)).toEqual(['[ALERT] gallery'])
  await page.touchscreen.tap(5, 5)
  await page.clock.resume()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('of the alerts that wait for another to close, only the newest is shown', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelAlert', width: 1000 })
  await page.getByRole('button', { name: 'the newer one follows' }).click()
  await page.getByRole('dialog', { name: 'Stop copying?' }).getByRole('button').click()
  const next = page.getByRole('dialog', { name: 'And this is the next one' })
  await next.getByRole('button').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  expect(await alertEvents(page)).toEqual([
    '[ALERT] gallery',
    '(action) gallery__confirm_pressed',
    '(action) gallery__dismissed',
    '[ALERT] replaced',
    '[ALERT] next',
    '(action) next__confirm_pressed',
    '(action) next__dismissed',
  ])
})

test('what is owed to the user is shown, whatever is raised after it', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelAlert', width: 1000 })
  await page.getByRole('button', { name: 'the owed one is shown too' }).click()
  for (const title of ['Stop copying?', 'Your copy has ended', 'And this is the next one'])
    await page.getByRole('dialog', { name: title }).getByRole('button').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('a message higher than the window scrolls under a finger', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelAlert', width: 1000, height: 500 })
  await showSystemBar(page, 48)
  await page.getByRole('button', { name: 'long title and message' }).click()
  const alert = page.getByRole('dialog')
  await alert.getByText('Line 1 of').tap()
  await alert.hover()
  await page.mouse.wheel(0, 5000)
  await expect(alert.getByText('Line 60')).toBeInViewport()
  const confirm = alert.getByRole('button')
  const { y, height } = (await confirm.boundingBox())!
  expect(y + height).toBeLessThanOrEqual(500 - 48)
  await confirm.tap()
  await expect(alert).toBeHidden()
})

test('a popup, a guide and the waiting screen close as they should', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelPopup', width: 1000 })
  const log = page.getByTestId('gallery-log')
  const dialog = page.getByRole('dialog')

  await button(page, 'a column').tap()
  await pressTwice(dialog.getByRole('button', { name: 'Tell me more' }))
  await expect(dialog).toBeHidden()
  await page.getByRole('button', { name: 'closed by a button only' }).tap()
  await dialog.getByText('With a key').tap()
  await dialog.getByRole('button', { name: 'Close' }).tap()
  await expect(dialog).toBeHidden()
  await expect(log.getByText('onDismiss')).toHaveCount(2)
  await expect(log.getByText('Tell me more')).toHaveCount(1)

  await page.getByRole('button', { name: 'ZelGuideModal' }).click()
  await page.getByRole('button', { name: 'What is this?' }).tap()
  await dialog.getByText('It adds up').tap()
  await expect(dialog).toBeHidden()

  await page.getByRole('button', { name: 'ZelLoadingModal' }).click()
  await page.getByRole('button', { name: 'Wait' }).tap()
  await expect(dialog).toBeVisible()
  await page.touchscreen.tap(500, 400)
  await expect(dialog).toBeVisible()
  await expect(dialog).toBeHidden()
})

test('the waiting screen outlasts a change of the language', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelLoadingModal', width: 1000 })
  await page.getByRole('button', { name: 'Wait' }).click()
  await expect(page.getByRole('dialog', { name: 'Loading' })).toBeVisible()
  await page.getByText('한국어', { exact: true }).dispatchEvent('click')
  await expect(page.getByRole('dialog', { name: '불러오는 중' })).toBeVisible()
})
