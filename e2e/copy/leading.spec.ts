import { callElsewhere } from '../steps/callElsewhere'
import { closeAlert } from '../steps/closeAlert'
import { button, heading, textbox } from '../steps/find'
import { eventsOf, expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { openSwitcher } from '../steps/openSwitcher'
import { selectedTab } from '../steps/tabBar'

test('a key is made a leader, edited and retired, though no answer to it arrives', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'candidate@example.com' })
  await openScreen(page, 'LeaderSelectKey')
  await button(page, 'Next').click()
  await closeAlert(page, 'Please select a valid API key')
  await page.getByRole('radio', { name: /May lead.*Binance/ }).click()
  await button(page, 'Next').click()

  await textbox(page, 'Leader Name').fill('taken_name')
  await button(page, 'Next').click()
  await expect(page.getByText('This username is already in use')).toBeVisible()
  await textbox(page, 'Leader Name').fill('Calm_Waters')
  await textbox(page, 'Leader Memo').fill('Slow and steady.')
  await button(page, 'Next').click()
  await textbox(page, 'Minimum Balance').fill('450')
  await button(page, 'Next').click()
  await expect(page.getByText('$450', { exact: true })).toBeVisible()

  await app.fault({ path: '/v3/copyleader/join', method: 'POST', loseAnswer: true })
  await button(page, 'Start Copy Leading').dblclick()
  await expect(heading(page, 'Congratulations!')).toBeVisible()
  await page.goBack()
  await expect(heading(page, 'Congratulations!')).toBeVisible()
  const joins = (await app.requests('/v3/copyleader/join')).filter(
    ({ method }) => method === 'POST',
  )
  expect(joins).toHaveLength(1)
  const { id } = joins[0]!.body as { id: string }
  await button(page, 'I understand!').click()
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()

  await openScreen(page, `LeaderControl&id=${id}`)
  await expect(page.getByText('No Copiers right now.')).toBeVisible()
  await button(page, 'Edit').click()
  await expect(textbox(page, 'Leader Memo')).toHaveValue('Slow and steady.')
  await textbox(page, 'Leader Name').fill('Deep_Waters')
  await textbox(page, 'Leader Memo').fill('')
  await app.fault({ path: '/v3/key/edit', loseAnswer: true })
  await button(page, 'Confirm').dblclick()
  await expect(heading(page, 'Deep_Waters')).toBeVisible()
  const [edit, ...more] = await app.requests('/v3/key/edit')
  expect(more).toEqual([])
  expect(edit!.body).toMatchObject({ leader_status: '', min_copy_balance: 450 })

  await button(page, 'Resign as Leader').click()
  const sheet = page.getByRole('dialog', { name: 'Resign as Leader' })
  await expect(sheet.getByText('for 14 days')).toBeVisible()
  await app.fault({ path: '/v3/copyleader/stop', loseAnswer: true })
  await sheet.getByRole('button', { name: 'Resign as Leader' }).dblclick()
  await expect(page.getByText('The Copy Leader has been suspended.')).toBeVisible()
  // One screen back, not two.
  await expect(selectedTab(page, 'Copy Trading')).toBeVisible()
  await expect(heading(page, 'Deep_Waters')).toBeHidden()
  expect(await app.requests('/v3/copyleader/stop')).toHaveLength(1)
})

test("only its own leader's page offers to edit a leader or to resign", async ({ app }) => {
  const page = await app.open({ signedInAs: 'twin@example.com' })
  await openScreen(page, 'LeaderControl&id=k2101-1')
  await expect(page.getByText('LossToMakeGood')).toBeVisible()
  await expect(button(page, 'Resign as Leader')).toBeVisible()

  await openScreen(page, 'LeaderControl&id=k2101-2')
  await expect(heading(page, 'SouthStar')).toBeVisible()
  await openScreen(page, 'LeaderControl&id=k2123-1')
  await expect(heading(page, 'FullAndFamous')).toBeVisible()
  await expect(button(page, 'Edit')).toBeHidden()
  await expect(button(page, 'Resign as Leader')).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(heading(page, 'SouthStar')).toBeVisible()
  await expect(button(page, 'Resign as Leader')).toBeVisible()
  expect((await eventsOf(page)).filter(name => name.startsWith('[ALERT]'))).toEqual([])
})

test('an edit leaves alone what was changed on another phone meanwhile', async ({ app }) => {
  const page = await app.open({ signedInAs: 'twin@example.com' })
  await openScreen(page, 'LeaderControl&id=k2101-1')
  await expect(button(page, 'Edit')).toBeVisible()
  const there = { id: 'k2101-1', leader_status: 'Written on the other phone.' }
  await callElsewhere(app, 'POST', '/v3/key/edit', there)
  await page.clock.setSystemTime(Date.now() + 60_000)

  await button(page, 'Edit').click()
  await expect(textbox(page, 'Leader Memo')).toHaveValue(there.leader_status)
  await textbox(page, 'Minimum Balance').fill('333')
  const later = { ...there, leader_status: 'And once more.' }
  await callElsewhere(app, 'POST', '/v3/key/edit', later)
  await button(page, 'Confirm').click()
  await expect(page.getByText('Min. Balance $333')).toBeVisible()
  const edits = () => app.requests('/v3/key/edit')
  expect((await edits()).at(-1)!.body).toMatchObject({
    ...later,
    copy_lead_name: 'NorthStar',
    min_copy_balance: 333,
  })

  // A field that is only looked into changes nothing.
  await button(page, 'Edit').click()
  await textbox(page, 'Minimum Balance').focus()
  await textbox(page, 'Leader Name').fill('North_Star')
  await callElsewhere(app, 'POST', '/v3/key/edit', { id: 'k2101-1', min_copy_balance: 444 })
  await app.fault({ path: '/v3/copyleader/portfolio/k2101-1', http: 500 })
  await button(page, 'Confirm').click()
  await closeAlert(page, /^North_Star: .*Nothing was changed/)
  expect(await edits()).toHaveLength(4)
  await button(page, 'Confirm').click()
  await expect(page.getByText('Min. Balance $444')).toBeVisible()
  await expect(heading(page, 'North_Star')).toBeVisible()
})

test('the next account hears nothing of an edit that failed', async ({ app }) => {
  const page = await app.open({ signedInAs: ['twin@example.com', 'second@example.com'] })
  await openScreen(page, 'LeaderControl&id=k2101-1')
  await button(page, 'Edit').click()
  await textbox(page, 'Leader Name').fill('North_Star')
  const record = '/copyleader/portfolio/k2101-1'
  await app.fault({ path: `/v3${record}`, http: 500 })
  const answer = await holdAnswer(page, record)
  const failed = page.waitForResponse(`**/v3${record}`)
  await button(page, 'Confirm').click()
  await openSwitcher(page)
  await page.getByRole('radio', { checked: false }).click()
  await expect(selectedTab(page, 'Leaderboard')).toBeVisible()
  answer()
  await failed
  await page.waitForTimeout(500)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})
