import { closeAlert } from './steps/closeAlert'
import { button } from './steps/find'
import { eventsOf, expect, test } from './steps/fixtures'
import { openScreen } from './steps/followLink'

test('a link offers the newest update, which restarts the app once there is one', async ({
  app,
}) => {
  const page = await app.open()
  const offer = page.getByText('A new version has been released!')
  const update = page.getByRole('button', { name: 'Update' })

  await app.follow(page, 'qor://x?link=update_by_ota')
  await page.keyboard.press('Escape')
  await expect(offer).toBeVisible()
  await update.click()
  await expect(offer).toBeHidden()
  const events = await eventsOf(page)
  expect(events.slice(events.indexOf('[MODAL] Update'))).toEqual([
    '[MODAL] Update',
    '(action) Update_modal__press_update',
    '(process) Update_modal__no_update',
    '(action) update_modal__close',
    '[TOAST] default',
  ])
  await expect(page.getByText('Your app is up to date.')).toBeVisible()

  let isReached = false
  await page.route('/', (route, request) => {
    if (request.resourceType() !== 'fetch') return route.continue()
    return isReached
      ? route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' })
      : route.abort()
  })
  await app.follow(page, 'qor://x?link=update_by_ota')
  await update.click()
  await closeAlert(page, /reached/)
  await expect(offer).toBeVisible()
  isReached = true
  const restart = page.waitForEvent('load')
  await update.click()
  await restart
})

test("the screen of the app's version says only what it knows, and restarts on the newest one", async ({
  app,
}) => {
  const page = await app.open()
  let answer: 'none' | 'same' | 'newer' = 'none'
  await page.route('/', async (route, request) => {
    if (request.resourceType() !== 'fetch' || answer === 'same') return route.continue()
    if (answer === 'none') return route.abort()
    await route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' })
  })
  const upToDate = page.getByText('Your app is up to date.')
  const update = button(page, 'Update')
  const tryAgain = page.getByRole('button', { name: 'Try again' })

  await openScreen(page, 'UpdateCodepush')
  await expect(page.getByText('Checking for update information.')).toBeVisible()
  await expect(tryAgain).toBeVisible()
  await expect(upToDate).toBeHidden()
  await expect(update).toBeDisabled()
  answer = 'same'
  await tryAgain.click()
  await expect(upToDate).toBeVisible()

  await page.keyboard.press('Escape')
  answer = 'newer'
  await openScreen(page, 'UpdateCodepush')
  await expect(page.getByText(/^Click Update/)).toBeVisible()
  answer = 'none'
  await update.click()
  await closeAlert(page, /reached/)
  await expect(page.getByText(/^Click Update/)).toBeVisible()
  answer = 'newer'
  const restart = page.waitForEvent('load')
  await update.click()
  await restart
})
