import { HOUR } from '@/core/config/time'
import type { Figure } from '@/core/display/decimals'
import { askOnce } from '@/core/query/reload'
import { setCurrentUser } from '@/core/session/currentUser'
import { LAG } from '@/features/copy/shared/queries/lateRows'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { changeLimit } from './changeLimit'
import { copyBotOf } from './copyBot'

test('a saved limit holds until the service shows it, or for five minutes', async () => {
  jest.useFakeTimers()
  setCurrentUser(ann)
  const bot = { id: 'b1', key_id: 'k1' }
  let stop_loss: Figure = 10
  fakeService({
    'POST /copier/update': () => ({ success: true }),
    'GET /copier/info/b1': () => ({ ...bot, settings: { stop_loss, take_profit: 0 } }),
  })
  const limitWhileServiceShows = async (percentage: Figure) => {
    stop_loss = percentage
    return (await askOnce(copyBotOf(ann.id, 'b1')))?.settings?.stop_loss
  }

  await changeLimit(bot, 'stop_loss', 25)
  expect(await limitWhileServiceShows(10)).toBe(25)
  expect(await limitWhileServiceShows(25)).toBe(25)
  // Another device has changed it since.
  expect(await limitWhileServiceShows(40)).toBe(40)

  await changeLimit(bot, 'stop_loss', 35)
  expect(await limitWhileServiceShows('35.00')).toBe(35)
  expect(await limitWhileServiceShows('40.00')).toBe(40)

  await changeLimit(bot, 'stop_loss', 30)
  expect(await limitWhileServiceShows(40)).toBe(30)
  jest.setSystemTime(Date.now() - HOUR)
  jest.advanceTimersByTime(LAG)
  expect(await limitWhileServiceShows(40)).toBe(40)
  jest.useRealTimers()
})
