import { HOUR, MINUTE, SECOND } from '@/core/config/time'
import { getDdayRemainTime, getRelativeTime } from '@/core/display/dates'
import { fakeService } from '@/testing/fakeService'
import { apiGet } from './api'
import { serviceTime } from './serviceTime'

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2026, 11, 31, 23, 30) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['three hours slow', 3 * HOUR, 3 * HOUR],
  ['nine hours fast', -9 * HOUR, -9 * HOUR],
  ['nearly right', 30 * SECOND, 0],
])('on a phone whose clock is %s', async (_how, serviceAhead, expected) => {
  fakeService({}, serviceAhead)
  await apiGet('/x')
  expect(serviceTime() - Date.now()).toBe(expected)
  const now = (Date.now() + serviceAhead) / SECOND
  expect(getRelativeTime(now - 630)).toBe('10 minutes ago')
  expect(getDdayRemainTime(now + 90_060)).toBe('D-1')
})

test('an answer that waited for an app that was put away tells nothing of the clock', async () => {
  fakeService()
  await apiGet('/x')
  fakeService({ 'GET /late': () => jest.setSystemTime(Date.now() + 5 * HOUR) }, -5 * HOUR)
  await apiGet('/late')
  expect(Math.abs(serviceTime() - Date.now())).toBeLessThan(MINUTE)
})
