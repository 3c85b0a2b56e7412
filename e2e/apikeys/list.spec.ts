import { closeAlert } from '../closeAlert'
import { expect, test } from '../fixtures'

const link = 'qor://open?link=navigate_screen&route=ApiList'

test('a key is renamed and disconnected, and what it is used for is told first', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first()
  await app.follow(page, link)

  // The answer is lost, and the new name is there all the same.
  await app.fault({ path: '/v3/key/edit', loseAnswer: true })
  await button('Details Read only').click()
  await page.getByRole('link', { name: 'Edit API Name' }).click()
  await page.getByRole('textbox', { name: 'API Name' }).fill('Renamed')
  await button('Save').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)

  // Without knowing what goes with a key, nothing is disconnected.
  await app.fault({ path: '/v3/key/delete/*', http: 500 })
  await button('Details Renamed').click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await closeAlert(page, 'Error Message')
  await button('Disconnect').click()
  await expect(page.getByText('the data from that exchange is also deleted')).toBeVisible()
  await button('Disconnect').click()
  await expect(button('Details Renamed')).toHaveCount(0)

  await button('Details Leads, 3 copiers').click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await expect(page.getByText('3 Users')).toBeVisible()
  await button('Go to Copy Leader').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  const deleted = (await app.requests()).filter(({ method }) => method === 'DELETE')
  expect(deleted).toHaveLength(1)
})
