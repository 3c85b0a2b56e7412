/*
 * Checks the switches of the notification screens and of the block list against the service behind
 * them. A table of controls is walked through in one signed-in page for each way a request can
 * end, and the state on the screen must follow what the service kept, not what was pressed. The
 * tests after it look closer at the pause: how long it lasts, how it ends, and what becomes of its
 * open sheet when another account is called up. The last one covers the rule that one trader and
 * everybody can't be switched at the same time.
 */
import type { Locator, Page } from '@playwright/test'
import type { Fault } from '../../sandbox/controls'
import { closeAlert } from '../steps/closeAlert'
import { eventsOf, expect, test } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { returnLater } from '../steps/returnLater'
import { tryAgain } from '../steps/tryAgain'

const trader = 'trader@example.com'

/**
 * Returns a function of the page, since the table below is built before there is a page. The exact
 * name keeps a switch from being found by a part of a longer label.
 */
const toggle = (name: string) => (page: Page) => page.getByRole('switch', { name, exact: true })
/**
 * The group has to match exactly, while the radio is found by a part of its name. Many groups have
 * an 'Off', so the group decides which one is meant.
 */
const option = (group: string, name: string) => (page: Page) =>
  page.getByRole('radiogroup', { name: group, exact: true }).getByRole('radio', { name })

/**
 * A row fits only a control that stands at the opposite of isOn when its screen opens, because the
 * walk checks that before it presses.
 */
type Control = {
  route: string
  path: string
  control: (page: Page) => Locator
  /** What is pressed after the control, where that only asks. */
  choose?: string
  /** How it stands once it has been pressed. */
  isOn: boolean
}
const prefs = '/v3/edit/prefs'
const news = '/v3/rnotification'

const controls: Control[] = [
  {
    route: 'SettingsNotification',
    path: prefs,
    control: toggle('Pause All'),
    choose: '8 hours',
    isOn: true,
  },
  {
    route: 'SettingNotificationGeneral',
    path: prefs,
    control: option('My Trading Notifications', 'API key name'),
    isOn: true,
  },
  {
    route: 'SettingNotificationSocial',
    path: prefs,
    control: option('Likes', 'Off'),
    isOn: true,
  },
  {
    route: 'SettingNotificationCopyTrading',
    path: prefs,
    control: option('New Copier (for Leader)', 'Off'),
    isOn: true,
  },
  {
    route: 'SettingNotificationAccount',
    path: prefs,
    control: option('Deposits', 'Off'),
    isOn: true,
  },
  {
    route: 'SettingNotificationLeagues',
    path: prefs,
    control: option('Top 3', 'Off'),
    isOn: true,
  },
  {
    route: 'SettingNotificationTrading',
    path: news,
    control: toggle('Mina_Lund'),
    isOn: true,
  },
  {
    route: 'SettingNotificationTrading',
    path: news,
    control: toggle('Everyone Off'),
    isOn: true,
  },
  {
    route: 'SettingsBlockUserList',
    path: '/v3/ban/unban',
    // Whoever is first on the list will do. The switch stands on while somebody is blocked, so
    // this is the one row that is pressed to off.
    control: page => page.getByRole('switch').first(),
    isOn: false,
  },
]

/**
 * A text in the third place means that the service kept the old state and that an alert says so. A
 * lost answer has none: the change was made, and only the news of it is missing, so the switch
 * must end as pressed.
 */
const ends: [how: string, fault?: object, said?: string][] = [
  ['an answer'],
  ['an answer that was lost', { loseAnswer: true }],
  ['a refusal', { envelope: { status: 5000, error: 'Not today.' } }, 'Not today.'],
  ['a failed server', { http: 500 }, 'Nothing was changed.'],
]
for (const [how, fault, said] of ends)
  test(`each switch shows what the service holds, after ${how}`, async ({ app }) => {
    const page = await app.open({ signedInAs: trader })
    for (const { route, path, control, choose, isOn } of controls) {
      // For 'Pause All', isOn is true: a lost answer still ends at true, and a refusal at false.
      const checked = said ? !isOn : isOn
      await openScreen(page, route)
      // Without this look at the start, a switch that had stood at the expected state all along
      // would pass.
      await expect(control(page)).toBeChecked({ checked: !isOn })
      // Set for each row just before its press, when the screen is already open.
      if (fault) await app.fault({ path, ...fault } as Fault)
      await control(page).click()
      if (choose) await page.getByRole('radio', { name: choose }).click()
      if (said) await closeAlert(page, said)
      // A switch can show the wished state while its request is still running, so its state counts
      // only once it is no longer busy.
      await expect(control(page)).not.toHaveAttribute('aria-busy', 'true')
      await expect(control(page)).toBeChecked({ checked })

      await page.keyboard.press('Escape')
      // Whoever isn't blocked any more has left the list by then.
      if (!checked && !said) continue
      // Opening the screen anew shows whether the state outlasts the screen it was changed on.
      await openScreen(page, route)
      await expect(control(page)).toBeChecked({ checked })
      await page.keyboard.press('Escape')
    }
  })

test('a pause lasts as chosen and ends by the same switch; a sheet without a choice changes nothing', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: trader })
  const pause = toggle('Pause All')(page)
  // Gives the length of each pause asked for, in seconds rounded to tens, to take out the moment
  // between the press and the request. A difference of 86,399,998.6 becomes 8,639,999.86 tens, is
  // rounded to 8,640,000 and gives 86,400,000. An end of 0 stays 0 and isn't counted from the time
  // of the request.
  const ends = async () =>
    (await app.requests(prefs)).map(({ at, body }) => {
      const { pause_until_time: until } = body as { pause_until_time: number }
      return until && Math.round((until - at / 1000) / 10) * 10
    })
  await openScreen(page, 'SettingsNotification')
  await pause.click()
  await expect(page.getByRole('dialog')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(pause).not.toBeChecked()
  // Opening the sheet and leaving it must not have sent anything.
  expect(await ends()).toEqual([])

  await pause.click()
  await page.getByRole('radio', { name: 'Always' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await expect(pause).toBeChecked()
  // With a pause running, the same switch asks nothing and ends it at once.
  await pause.click()
  await expect(pause).not.toBeChecked()
  // 'Always' is sent as 86,400,000 seconds, which is 1,000 days, and the end as 0. This is polled
  // because the switch may change before its request has been noted.
  await expect.poll(ends).toEqual([86_400_000, 0])
  // Both rounds with the sheet leave three names, the one without a choice too. Ending the pause
  // leaves only the first of them.
  expect((await eventsOf(page)).filter(name => /pause_all|Pause/.test(name))).toEqual([
    '(action) settings_notification__pause_all',
    '[MODAL] Pause All setting',
    '(action) notification_settings_pause_all',
    '(action) settings_notification__pause_all',
    '[MODAL] Pause All setting',
    '(action) notification_settings_pause_all',
    '(action) settings_notification__pause_all',
  ])
})

test('whether there is a pause can be asked again when nobody could tell', async ({ app }) => {
  // Set before the app opens, so that it has never learnt whether there is a pause.
  await app.fault({ path: '/v3/me', http: 500, times: 0 })
  const page = await app.open({ signedInAs: trader })
  await openScreen(page, 'SettingsNotification')
  const again = page.getByRole('link', { name: 'Try Again' })
  await expect(again).toBeVisible({ timeout: 20_000 })
  // No switch at all is shown then, as one that stood at off would claim to know.
  await expect(toggle('Pause All')(page)).toHaveCount(0)
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(again)
  await expect(toggle('Pause All')(page)).toBeEnabled()
})

test('a pause that has ended while the app was away is over', async ({ app }) => {
  const page = await app.open({ signedInAs: trader })
  const pause = toggle('Pause All')(page)
  await openScreen(page, 'SettingsNotification')
  await pause.click()
  await page.getByRole('radio', { name: '8 hours' }).click()
  await expect(pause).toBeChecked()
  // Seven is still within the eight hours that were chosen, and nine is past them, so the two
  // returns lie on both sides of the end.
  await returnLater(page, 7)
  await expect(pause).toBeChecked()
  await returnLater(page, 9)
  await expect(pause).not.toBeChecked()
})

test('a push for another account, tapped while the sheet of the pause is open, ends no pause there', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: [trader, 'second@example.com'] })
  await openScreen(page, 'SettingsNotification')
  await toggle('Pause All')(page).click()
  await expect(page.getByRole('dialog')).toBeVisible()
  // The push has to come while the sheet still waits for a choice. It must close the sheet without
  // that counting as one.
  await app.push({ data: { kind: 'follow', follower_id: '7', account_id: '2' }, opened: true })
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await openScreen(page, 'SettingsNotification')
  await expect(toggle('Pause All')(page)).toBeEnabled()
  expect(await app.requests(prefs)).toEqual([])
})

test('nobody can be switched while everybody is, and a private trader not at all', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: trader })
  const [one, everyone] = [toggle('Mina_Lund')(page), toggle('Everyone Off')(page)]
  await openScreen(page, 'SettingNotificationTrading')
  // This press only brings up the explanation. It sends nothing, which the list of requests at the
  // end confirms.
  await toggle('CaioMartins')(page).click()
  await expect(page.getByText('Trade notifications for private users')).toBeVisible()

  // The answer is held back so that the time in between can be looked at: while one trader is
  // being switched, the switch for everybody is locked.
  const answer = await holdAnswer(page, '/rnotification')
  await one.click()
  await expect(everyone).toBeDisabled()
  answer()
  await expect(one).toBeChecked()
  const secondAnswer = await holdAnswer(page, '/rnotification')
  await everyone.click()
  await expect(everyone).toBeChecked()
  // The lock works the other way round too, as long as the request for everybody is open.
  await expect(one).toBeDisabled()
  secondAnswer()
  await expect(one).not.toBeChecked()
  // Only somebody who is switched on ends it.
  await expect(everyone).toBeDisabled()
  await one.click()
  await expect(everyone).not.toBeChecked()
  // Exactly three requests: one trader on, everybody off, and the same trader on again, which by
  // itself lifts the switch for everybody.
  expect((await app.requests(news)).map(({ body }) => body)).toEqual([
    { user_id: '9', receive_notification: true },
    { user_id: '', receive_notification: false, all: true },
    { user_id: '9', receive_notification: true },
  ])
})
