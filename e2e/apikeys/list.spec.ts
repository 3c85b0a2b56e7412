/*
 * Works through the list of connected keys: renaming, disconnecting and what happens when answers
 * are slow, lost or overtaken by changes made elsewhere. The tests reach the list by a link to
 * `ApiList` and open the sheet of a key by its details button. Many hold an answer back, act in
 * the meantime and release it, because the order of answer and action is what they are about.
 * Whether something was really done is read from the requests the service recorded, not from the
 * screen alone.
 */
import { callElsewhere } from '../steps/callElsewhere'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { openSomePostAs } from '../steps/somePost'
import { selectedTab } from '../steps/tabBar'
import { tapTwice } from '../steps/tapTwice'

test('a key is renamed and disconnected, and what it is used for is told first', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  // Takes the first match, since a name given as a string also matches buttons that merely contain
  // it.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).first()
  // Only leagues that are there are loaded anew, and they come last.
  await expect(button('Join now')).toBeVisible()
  // The earnings of the user are opened once so that they have been loaded. Further down, the test
  // expects them to be loaded again when the key has gone.
  await openScreen(page, 'UserEarning&id=2001')
  await expect(page.getByText('All APIs')).toBeVisible()
  await openScreen(page, 'ApiList')

  // The answer is lost, and the new name is there all the same.
  await app.fault({ path: '/v3/key/edit', loseAnswer: true })
  await button('Details Read only').click()
  await page.getByRole('link', { name: 'Edit API Name' }).click()
  await page.getByRole('textbox', { name: 'API Name' }).fill('Renamed')
  await button('Save').click()
  // The closed sheet shows that the lost answer wasn't taken for a failure. That the new name
  // arrived is seen below, where the key is found as 'Renamed'.
  await expect(page.getByRole('dialog')).toHaveCount(0)

  // Without knowing what goes with a key, nothing is disconnected.
  await app.fault({ path: '/v3/key/delete/*', http: 500 })
  // The fault strikes the question of what goes with the key, so the first press on 'Disconnect'
  // ends in an error and not in the warning.
  await button('Details Renamed').click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await closeAlert(page, 'Error Message')
  // Other loads that go well don't bring it: the next press is meant to ask again.
  await page.waitForResponse('**/v3/me')
  // The same press asks again and gets its answer this time. The warning has to be there before
  // the button that disconnects is pressed.
  await button('Disconnect').click()
  await expect(page.getByText('the data from that exchange is also deleted')).toBeVisible()
  const loadsOf = async (path: string) => (await app.requests(path)).length
  const [leagues, earnings] = ['/v3/league', '/v3/user/earn/daily/2001'] as const
  // Screens load these by themselves too, so no fixed number can be expected. The counts are taken
  // right before the key goes, and any load after that makes them larger.
  const known = { leagues: await loadsOf(leagues), earnings: await loadsOf(earnings) }
  await button('Disconnect').click()
  await expect(button('Details Renamed')).toHaveCount(0)
  // With the key, its earnings have gone, and the user has left the leagues that were joined with it.
  await expect.poll(() => loadsOf(earnings)).toBeGreaterThan(known.earnings)
  await expect.poll(() => loadsOf(leagues)).toBeGreaterThan(known.leagues)

  // A key that others copy can't be ended here: the sheet names its 3 users and offers the way to
  // the copy leader in place of disconnecting.
  await button('Details Leads, 3 copiers').click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await expect(page.getByText('3 Users')).toBeVisible()
  await button('Go to Copy Leader').click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  const deleted = (await app.requests()).filter(({ method }) => method === 'DELETE')
  // The one deletion is that of the renamed key. A second would mean that the leading key was
  // ended as well.
  expect(deleted).toHaveLength(1)
})

test('a key that the service leaves without a name can be given one', async ({ app }) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  await changeData(page, '/me', me => ({
    ...me,
    keys: me.keys.map((key: object) => ({ ...key, name: undefined })),
  }))
  // The records loaded on opening still have their names, and the reload fetches the changed ones.
  await page.reload()
  await openScreen(page, 'ApiList')
  // Without a name, the key is found by its exchange.
  await page.getByRole('button', { name: 'Details OKX' }).first().click()
  await page.getByRole('link', { name: 'Edit API Name' }).click()
  await page.getByRole('textbox', { name: 'API Name' }).fill('Renamed')
  // A missing old name must not keep the new one from being saved.
  await expect(page.getByRole('button', { name: 'Save' })).toBeEnabled()
})

test('a save that ends after a switch of accounts asks nothing of the next one', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: ['keys@example.com', 'second@example.com'] })
  await openScreen(page, 'ApiList')
  await page.getByRole('button', { name: 'Details Read only' }).first().click()
  await page.getByRole('link', { name: 'Edit API Name' }).click()
  await page.getByRole('textbox', { name: 'API Name' }).fill('Renamed')
  // Both this hold and the wait below it have to be in place before 'Save' is pressed, or the
  // answer could slip through before the accounts are switched.
  const answer = await holdAnswer(page, '/key/edit')
  const saved = page.waitForResponse('**/v3/key/edit')
  await page.getByRole('button', { name: 'Save' }).click()
  await openSomePostAs(app, page, '2')
  // Released when user '2' is already in use, so the save of the first account ends under the
  // second.
  answer()
  await saved
  await page.keyboard.press('Escape')
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  // A refresh would follow once the records have been loaded again.
  await page.waitForTimeout(1500)
  // An empty list would also be found right away, before a late request was sent, which is why a
  // fixed wait comes first.
  expect(await app.requests('/v3/key/refresh')).toEqual([])
})

test('two quick taps on the way to the end of a key end none', async ({ app }) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  await openScreen(page, 'ApiList')
  await page.getByRole('button', { name: 'Details Read only' }).first().click()
  // Under the end of this word comes the button.
  await tapTwice(page.getByRole('link', { name: 'Disconnect' }), 200, 0.95)
  await expect(page.getByText('the data from that exchange is also deleted')).toBeVisible()
  // The sheet is open and its button could be pressed, yet no deletion was sent: the first tap
  // opened the sheet, and the second did nothing on it.
  await expect(page.getByRole('button', { name: 'Disconnect' })).toBeEnabled()
  expect((await app.requests()).filter(({ method }) => method === 'DELETE')).toEqual([])
})

test('the sheet of a key that is disconnected elsewhere closes with it', async ({ app }) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  await openScreen(page, 'ApiList')
  await page.getByRole('button', { name: 'Details Read only' }).first().click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await expect(page.getByText('the data from that exchange is also deleted')).toBeVisible()
  // The service has done it, and the list, which loads again by itself, is faster than the answer.
  const answer = await holdAnswer(page, '/key/k*')
  await page.getByRole('button', { name: 'Disconnect' }).click()
  // The answer is still held at this point, so the sheet can't have closed because of it. What
  // closes it is the list that no longer has the key, and as that loads in its own time, the limit
  // is longer.
  await expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 20_000 })
  // The late answer finds neither sheet nor key, and must not bring the key back.
  answer()
  await expect(page.getByRole('button', { name: 'Details Read only' })).toHaveCount(0)
})

test('whoever comes back to the list sees what has become of a key meanwhile', async ({ app }) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  const details = page.getByRole('button', { name: 'Details Read only' })
  await openScreen(page, 'ApiList')
  await expect(details).toBeVisible()
  await page.keyboard.press('Escape')
  // The list has to be out of view before the key is deleted elsewhere, because coming back to it
  // is what is tested.
  await expect(details).toBeHidden()
  await callElsewhere(app, 'DELETE', '/v3/key/k2001-2')
  await openScreen(page, 'ApiList')
  // Waiting for another key first shows that the list is there. Otherwise the next check could
  // pass on a list that is still empty.
  await expect(page.getByRole('button', { name: 'Details Order permission' })).toBeVisible()
  await expect(details).toHaveCount(0)
})

test('a key whose name is being saved waits with its end, and looks so', async ({ app }) => {
  const page = await app.open({ signedInAs: 'keys@example.com' })
  await openScreen(page, 'ApiList')
  const details = page.getByRole('button', { name: 'Details Read only' }).first()
  await details.click()
  await page.getByRole('link', { name: 'Edit API Name' }).click()
  // With the save held, its sheet can be closed and the key opened again while the new name is
  // still on its way.
  const answer = await holdAnswer(page, '/key/edit')
  await page.getByRole('button', { name: 'Save' }).click()
  await page.keyboard.press('Escape')
  await details.click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  await expect(page.getByText('the data from that exchange is also deleted')).toBeVisible()
  const disconnect = page.getByRole('button', { name: 'Disconnect' })
  await expect(disconnect).toBeDisabled()
  // Disabled without being busy, as no disconnecting is going on. In the test of a key that starts
  // to lead, the same button is disabled and busy.
  await expect(disconnect).toHaveAttribute('aria-busy', 'false')
  answer()
  await expect(disconnect).toBeEnabled()
})

test('a key that is only just starting to lead is not disconnected before that is known', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'candidate@example.com' })
  await openScreen(page, 'LeaderSelectKey')
  await page.getByRole('radio', { name: /May lead.*Binance/ }).click()
  const next = page.getByRole('button', { name: 'Next' })
  await next.click()
  await page.getByRole('textbox', { name: 'Leader Name' }).fill('Calm_Waters')
  await next.click()
  await page.getByRole('textbox', { name: 'Minimum Balance' }).fill('450')
  await next.click()
  // Held before the start is pressed, so that it stays open whether the key leads while its sheet
  // is opened from the list.
  const answer = await holdAnswer(page, '/copyleader/join')
  await page.getByRole('button', { name: 'Start Copy Leading' }).click()

  await openScreen(page, 'ApiList')
  await page.getByRole('button', { name: 'Details May lead' }).first().click()
  await page.getByRole('link', { name: 'Disconnect' }).click()
  const disconnect = page.getByRole('button', { name: 'Disconnect' })
  // Busy and disabled for as long as the answer about leading is out. Releasing it below must make
  // the button usable without opening the sheet again.
  await expect(disconnect).toHaveAttribute('aria-busy', 'true')
  await expect(disconnect).toBeDisabled()
  answer()
  await expect(disconnect).toBeEnabled()
})

test('a key whose balance comes later than the key itself shows it soon after', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  const profile = '/user/profile/1'
  // The first key is made to look new, with a total of 0 and no assets, while the others are left
  // as they are.
  await changeData(page, profile, ({ key_summary: [first, ...others], ...rest }) => ({
    ...rest,
    key_summary: [{ ...first, is_first_time: true, total_value: 0, assets: [] }, ...others],
  }))
  await openScreen(page, 'ApiList')
  const unknown = page.getByText('-', { exact: true }).filter({ visible: true })
  // Exactly one dash: the balance of the new key counts as unknown and isn't shown as zero, and
  // the other keys keep theirs.
  await expect(unknown).toHaveCount(1)
  // Takes the change away, so the next load brings the real balance. The page isn't reloaded, so
  // the app has to ask again by itself. The pattern must be the one under which the change was set
  // up.
  await page.unroute(`**/v3${profile}`)
  await expect(unknown).toHaveCount(0, { timeout: 20_000 })
})

test('for an exchange that isn’t offered another one can be chosen', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  // Both screens can be reached by a link that names an exchange, so both are tried with one that
  // isn't offered. Choosing Bybit must lead on to the usual question.
  for (const screen of ['ApiCreateContainer', 'ApiCreateSelect']) {
    await openScreen(page, `${screen}&exchange=closed`)
    await page.getByRole('radio', { name: /^Bybit/ }).click()
    await page.getByRole('button', { name: 'Connect' }).click()
    await expect(page.getByRole('radio', { name: /^Yes/ })).toBeVisible()
  }
})
