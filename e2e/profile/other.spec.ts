import { changeData } from '../steps/changeData'
import { button } from '../steps/find'
import { expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { somePost } from '../steps/somePost'
import { tryAgain } from '../steps/tryAgain'

const profiles = {
  'open to all': { id: '5', name: 'HarbourLeader' },
  'open to followers': { id: '22', name: 'JonasKeller' },
  private: { id: '20', name: 'CaioMartins' },
  'completely private': { id: '2072', name: 'ClosedDoors' },
}
const balances = { exact: /^\$[\d,]+\.\d\d$/, approximate: /^≈/ }

for (const [viewer, signedInAs, sees] of [
  ['a guest', [], ['exact', 'nothing', 'nothing', 'nothing']],
  ['a stranger', 'second@example.com', ['exact', 'nothing', 'nothing', 'nothing']],
  ['a follower', 'trader@example.com', ['exact', 'exact', 'approximate', 'nothing']],
  ['a manager', 'manager@example.com', ['exact', 'exact', 'exact', 'exact']],
] as const) {
  test(`${viewer} sees of each portfolio what its owner shows`, async ({ app }) => {
    const page = await app.open({ signedInAs: [signedInAs].flat() })
    const figures = page.getByText(/[$≈]/).filter({ visible: true })
    for (const [at, { id, name }] of Object.values(profiles).entries()) {
      await app.follow(page, `qor://?link=profile&id=${id}`)
      await expect(page.getByRole('heading', { name })).toBeVisible()
      const seen = sees[at]!
      const hidden = page.getByRole('img', { name: 'Hidden' }).filter({ visible: true })
      if (seen === 'nothing') {
        await expect(hidden).toHaveCount(2)
        await expect(figures).toHaveCount(0)
        expect(await app.requests(`/v3/pgraph/${id}`)).toEqual([])
      } else {
        await expect(figures.filter({ hasText: balances[seen] }).first()).toBeVisible()
        await expect(hidden).toHaveCount(0)
      }
    }
  })
}

test('following a trader opens their portfolio and history at once, and unfollowing closes them', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await app.follow(page, 'qor://?link=profile&id=22')
  const guide = page.getByText('This portfolio is only open to followers')
  const balance = page.getByText('$71,505.00').first()
  const history = page.getByRole('button', { name: 'History' })
  await expect(guide).toBeVisible()

  await history.click()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await expect(balance).toBeVisible()
  await expect(guide).toBeHidden()
  expect((await app.requests('/v3/follow')).map(({ body }) => body)).toEqual([
    { followee_id: '22', receive_notification: true },
  ])
  await history.click()
  await expect(balance).toBeHidden()
  await page.getByRole('link', { name: /back$/ }).click()

  const following = page.getByRole('button', { name: 'Following' })
  await following.click()
  const answer = await holdAnswer(page, '/rnotification')
  await page.getByRole('button', { name: 'Turn off notifications' }).click()
  // One after the other, or the first would fail for somebody who isn't followed any more.
  await page.getByRole('button', { name: 'Unfollow' }).click()
  answer()
  await expect(
    page.getByText('JonasKeller: You will no longer receive Trade notifications'),
  ).toBeVisible()
  await following.click()
  await expect(page.getByRole('button', { name: 'Turn on notifications' })).toBeVisible()
  await page.getByRole('button', { name: 'Unfollow' }).click()
  await expect(guide).toBeVisible()
  await expect(balance).toBeHidden()
})

test('figures that the service leaves out of a profile are unknown, and not zero', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await changeData(page, '/user/profile/5', profile => ({ ...profile, analytics: {} }))
  await changeData(page, '/pgraph/5?*', (days: { day: number }[]) =>
    [100, undefined, 300].map((earn, at) => ({ day: days[at]!.day, earn })),
  )
  await app.follow(page, 'qor://?link=profile&id=5')
  await expect(page.getByRole('img', { name: /lowest \$100\.00/ })).toBeVisible()
  await expect(page.getByText('Hold Average')).toBeVisible()
  await expect(page.getByText(/^(0\.00%|0\.00 days|0x)$/)).toHaveCount(0)
})

test('a profile that fails to load says so, and a reload that fails keeps what was there', async ({
  app,
}) => {
  await app.fault({ path: '/v3/user/profile/5', http: 500, times: 0 })
  const page = await app.open()
  await app.follow(page, 'qor://?link=profile&id=5')
  const again = page.getByRole('button', { name: 'Try Again' })
  await expect(again).toBeVisible({ timeout: 15_000 })
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(again)
  const balance = page.getByText('$152,940.30').first()
  await expect(balance).toBeVisible()

  await app.fault({
    path: '/v3/user/profile/5',
    envelope: { status: 5000, error: 'Not today' },
    times: 0,
  })
  const reload = await page.waitForResponse('**/user/profile/5')
  expect(await reload.json()).toMatchObject({ status: 5000 })
  // By then it would be told.
  await page.waitForTimeout(1000)
  await expect(balance).toBeVisible()
  await expect(page.getByText('Not today')).toHaveCount(0)
})

test('what is open of a portfolio goes when its owner closes it', async ({ app }) => {
  const page = await app.open({ signedInAs: 'second@example.com' })
  await app.follow(page, 'qor://?link=profile&id=5')
  await button(page, /^BTC/).click()
  await expect(page.getByRole('dialog').getByText('Avg Entry Price')).toBeVisible()
  await changeData(page, '/user/profile/5', profile => ({ ...profile, privacy_level: 2 }))
  await expect(page.getByText('This portfolio is set to private')).toBeVisible({ timeout: 15_000 })
  await expect(page.getByText('Avg Entry Price')).toHaveCount(0)
})

test('whoever is blocked has no posts for the viewer, until they are unblocked', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await app.follow(page, 'qor://?link=profile&id=5')
  const menu = page.getByRole('button', { name: 'Actions' })
  const posts = page.getByRole('button', { name: 'Posts' })
  await menu.click()
  await page.getByRole('button', { name: 'Block' }).click()
  await page
    .getByRole('dialog', { name: 'Block Account' })
    .getByRole('button', { name: 'Block' })
    .click()
  await expect(page.getByText('HarbourLeader: This account is blocked.')).toBeVisible()
  await posts.click()
  await expect(page.getByText('You can unblock them from the menu button')).toBeVisible()

  await menu.click()
  await page.getByRole('button', { name: 'Unblock' }).click()
  await page
    .getByRole('dialog', { name: 'Unblock Account' })
    .getByRole('button', { name: 'Unblock' })
    .click()
  await expect(page.getByText('HarbourLeader: This account isn’t blocked any more.')).toBeVisible()
  await posts.click()
  await expect(somePost(page)).toBeVisible()
})

test('an unfollowed trader stays in the list, to be followed again', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'ManageSubscribeList')
  const toggles = page.getByRole('switch', { name: /^Follow / })
  const toggle = toggles.first()
  await expect(toggle).toHaveText('Following')
  const count = await toggles.count()
  await app.fault({ path: '/v3/unfollow', http: 500 })
  await toggle.click()
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click()
  await expect(toggle).toHaveText('Following')
  await toggle.click()
  await expect(toggle).toHaveText('Follow')
  await expect(toggles).toHaveCount(count)
  await toggle.click()
  await expect(toggle).toHaveText('Following')

  await page.getByRole('tab', { name: 'Followers' }).click()
  await expect(page.getByText('stillhere')).toBeVisible()
  await expect(toggles).toHaveCount(0)
})
