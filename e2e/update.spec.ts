import { eventsOf, expect, test } from './steps/fixtures'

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
  ])

  await page.route('/', (route, request) =>
    request.resourceType() === 'fetch'
      ? route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' })
      : route.continue(),
  )
  await app.follow(page, 'qor://x?link=update_by_ota')
  const restart = page.waitForEvent('load')
  await update.click()
  await restart
})
