import { linkTo, withParameters } from '../e2e/steps/followLink'
import { registry } from '../src/app/registry'
import { linkRules, SCREEN } from '../src/app/routes'
import { expect, test } from './fixtures'
import { nameLike } from './pictures/names'
import { addressOf, allScenes } from './pictures/scenes'
import { expectRoom, expectText, press, signIn } from './steps'

const routes = registry.map(({ route }) => route).filter(route => linkRules[route] !== 'never')
const atOnce = 10

/** Where going back leads nowhere: a step that has been done. */
const waysOut: Partial<Record<string, string>> = { [SCREEN.ExchangeConnection]: 'Later' }

test('a newcomer finds the guide, and the log-in behind it', async ({ start }) => {
  const phone = await start({ stored: { OPENED_GUIDE: false } })
  await expectText(phone, 'Next')
  phone.follow(linkTo('LoginNew'))
  await expectText(phone, 'Sign in or Register')
})

test('a guest finds the leaderboard, and leaves the app by going back', async ({ start }) => {
  const phone = await start()
  await expectText(phone, 'Main Leaderboard')
  phone.goBack()
  await expect.poll(phone.isLeft).toBe(true)
})

test('an error in a press, a layout or a timer leaves the app as it was', async ({ start }) => {
  const phone = await start()
  await expectText(phone, 'Main Leaderboard')
  for (const where of ['press', 'layout', 'timer'] as const) {
    phone.fail(where)
    await expect.poll(phone.takeErrors).toEqual([expect.stringContaining('the app raised')])
  }
  await press(phone, 'Copy Trading')
  // Nothing would be left on the screen then.
  phone.fail('drawing')
  await expect.poll(phone.takeErrors).toEqual([expect.stringContaining('the app was ended by')])
})

for (let from = 0; from < routes.length; from += atOnce) {
  const some = routes.slice(from, from + atOnce)

  test(`the screens from ${some[0]} to ${some.at(-1)} open, and close by going back`, async ({
    start,
  }) => {
    const phone = await start({
      signedInAs: 'trader@example.com',
      stored: { KEY_ENABLE_DEVELOPER_MODE: true, show_add_widget: true },
    })
    await expectText(phone, 'Main Leaderboard')
    for (const route of some) {
      const shown = () => phone.screens().find(screen => screen.route === route)?.parts.length
      phone.follow(linkTo(withParameters(route)))
      await expect.poll(shown, { message: `${route} opens and shows something` }).toBeGreaterThan(0)
      await expect.poll(phone.isAtRest, { message: `${route} comes to rest` }).toBe(true)
      phone.strokeAll()
      await expect.poll(phone.isAtRest, { message: `${route} comes to rest again` }).toBe(true)
      // Going back doesn't answer an alert.
      if (phone.isCovered()) phone.press('Confirm')
      await expect.poll(phone.isCovered, { message: `the alert on ${route} closes` }).toBe(false)
      await expectRoom(phone)
      if (waysOut[route]) phone.press(waysOut[route])
      else phone.goBack()
      await expect.poll(shown, { message: `${route} closes` }).toBeUndefined()
    }
  })
}

test('the tabs have room for all of their texts', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com', stored: { show_add_widget: true } })
  for (const tab of ['Leaderboard', 'Timeline', 'Copy Trading', 'Portfolio', 'Account']) {
    await press(phone, tab)
    await expectRoom(phone)
  }
})

const sheets = allScenes().filter(({ press }) => press.length > 0)
for (let from = 0; from < sheets.length; from += atOnce) {
  const some = sheets.slice(from, from + atOnce)

  test(`${some[0]!.press} to ${some.at(-1)!.press} open with room for all texts`, async ({
    start,
  }) => {
    const phone = await start({
      signedInAs: 'trader@example.com',
      stored: { show_add_widget: true },
    })
    await expectText(phone, 'Main Leaderboard')
    for (const scene of some) {
      phone.follow(addressOf(scene))
      await expect.poll(phone.isAtRest).toBe(true)
      await press(phone, ...scene.press.map(nameLike))
      await expectRoom(phone)
      phone.goBack()
      await expect.poll(phone.isAtRest).toBe(true)
    }
  })
}

test('a section that was closed opens with its content', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(`${SCREEN.CopyLeader}&id=k2101-1`))
  await press(phone, 'Current Assets', 'Current Assets')
  await expectText(phone, 'USDT')
  await expectRoom(phone)
})

test('a tour plays to its end', async ({ start }) => {
  const phone = await start({
    signedInAs: 'trader@example.com',
    stored: { TIMELINE_LP_DONE: false },
  })
  await expectText(phone, 'Main Leaderboard')
  phone.press('Timeline')
  await expectText(phone, 'Like a Post on the Timeline')
  phone.press('Next')
  await expectText(phone, 'Write a Post on the Timeline')
  await expect.poll(phone.readOut).toBe('Write a Post on the Timeline')
  // A press that follows the last one at once counts for nothing.
  await expect(() => {
    if (phone.texts().includes('Finish')) phone.press('Finish')
    expect(phone.texts()).not.toContain('Finish')
  }).toPass()
})

test('going back still works after a sheet has led to a screen', async ({ start }) => {
  const phone = await start({
    signedInAs: 'trader@example.com',
    stored: { DailyReport_1: '[]', show_add_widget: true },
  })
  const inFront = () => phone.screens().at(-1)?.route
  await expectText(phone, 'Go to My Portfolio')
  phone.press('Go to My Portfolio')
  await expect.poll(inFront).toBe(SCREEN.ProfileMine)
  phone.follow(linkTo(SCREEN.Settings))
  await expect.poll(inFront).toBe(SCREEN.Settings)
  await expect.poll(phone.isAtRest).toBe(true)
  phone.goBack()
  await expect.poll(inFront, { message: 'the settings close' }).toBe(SCREEN.ProfileMine)
})

test('a sheet takes the screen reader, and gives it back to what has opened it', async ({
  start,
}) => {
  const phone = await start()
  // The field of the password was the last one in use.
  await signIn(phone, 'trader@example.com')
  await press(phone, 'About the ranking')
  await expect.poll(phone.readOut).toBe('Why Can’t I See My Ranking?')
  phone.goBack()
  await expect.poll(phone.readOut).toBe('About the ranking')
})

test('a sheet above another one has the screen reader for itself', async ({ start }) => {
  const phone = await start({
    signedInAs: 'trader@example.com',
    stored: { DailyReport_1: '[]', show_add_widget: true },
  })
  await expect.poll(phone.readOut).toBe('Daily Portfolio Report')
  await press(phone, 'Share')
  await expect.poll(phone.readOut).toBe('Options')
  expect(phone.spokenTexts()).toContain('Save Image')
  expect(phone.spokenTexts()).not.toContain('Go to My Portfolio')
  phone.goBack()
  await expect.poll(phone.readOut).toBe('Share')
  expect(phone.spokenTexts()).toContain('Go to My Portfolio')
})

test('what everybody agrees to is read inside the app', async ({ start }) => {
  const phone = await start()
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.SettingsGuide))
  await press(phone, 'Privacy Policy')
  const page = () => phone.screens().find(({ route }) => route === SCREEN.QorSimpleWebview)
  await expect.poll(() => page()?.parts.length).toBeGreaterThan(0)
})

test('a screen full of placeholders opens without waiting for the thread that draws', async ({
  start,
}) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.News))
  await expect.poll(() => phone.screens().at(-1)!.route).toBe(SCREEN.News)
  await expect.poll(phone.isAtRest).toBe(true)
  // Some parts of a screen may, but not each of a hundred shapes.
  expect(phone.waits()).toBeLessThan(60)
})
