import { linkTo } from '../e2e/steps/followLink'
import { SCREEN } from '../src/app/routes'
import { allOf } from './device/views'
import { expect, test } from './fixtures'
import type { Phone } from './openPhone'
import { expectText, press } from './steps'

/** What Android draws of the tabs, the last one on top: the screen in front of each. */
const inView = (phone: Phone) =>
  phone.views
    .all()
    .filter(({ name }) => name === 'RNSScreenContainer')
    .flatMap(({ children }) => children.filter(({ props }) => props.activityState !== 0))
    .map(tab => phone.screens().findLast(({ view }) => allOf(tab).includes(view))?.route)

test('however fast tabs are pressed, the last one is in view, and the app comes to rest', async ({
  start,
}) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  // The way on which hidden screens once woke each other for ever.
  await press(phone, 'Timeline', 'Account', 'Leaderboard', 'Copy Trading')
  await press(phone, 'Leaderboard', 'Copy Trading', 'Leaderboard')
  for (const [first, second, screen] of [
    ['Timeline', 'Leaderboard', SCREEN.MainLeaderboard],
    ['Timeline', 'Account', SCREEN.Account],
    ['Leaderboard', 'Timeline', SCREEN.Timeline],
    ['Account', 'Leaderboard', SCREEN.MainLeaderboard],
    ['Account', 'Timeline', SCREEN.Timeline],
  ]) {
    phone.press(first!)
    phone.press(second!)
    await expect.poll(phone.isAtRest).toBe(true)
    expect(inView(phone)).toEqual([screen])
  }
  await press(phone, 'Like 7')
  await expectText(phone, 'Like 8')
})

test('what loads moves only while it is in view', async ({ start, sandbox }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  await expect.poll(phone.isAtRest).toBe(true)
  const silence = { path: '/v3/copyleader/*', delayMs: 60_000, times: 0 }
  await fetch(`${sandbox}/__sandbox/faults`, { method: 'POST', body: JSON.stringify(silence) })
  const isMoving = async () => {
    const look = () => JSON.stringify(phone.views.all().map(phone.views.propsOf))
    const before = look()
    await new Promise(resolve => setTimeout(resolve, 200))
    return look() !== before
  }
  phone.follow(linkTo(`${SCREEN.CopyLeader}&id=k2351-1`))
  await expect.poll(isMoving).toBe(true)
  phone.press('Timeline')
  // Later it would be over anyway: the leader has failed to come.
  await expect.poll(isMoving, { timeout: 10_000 }).toBe(false)
})
