import { act, renderHook } from '@testing-library/react-native'
import { kvGetObj, kvGetString, kvRemove } from '@/core/storage/store'
import { PopUpKind, useModalNeverAgainState } from './useModalNeverAgainState'

const NOW = Date.UTC(2026, 0, 1)
const DAY = 86_400_000
const FOLLOW = PopUpKind.RequestNotificationPermissionFollow
const mounted = () => renderHook(useModalNeverAgainState).result

beforeEach(() => {
  jest.useFakeTimers({ now: NOW })
  Object.values(PopUpKind).forEach(key => kvRemove(key))
})
afterEach(() => jest.useRealTimers())

test('reading a prompt that was never switched off stores nothing', () => {
  expect(mounted().current.notificationPermissionFollowNeverAgain).toEqual({
    type: '7',
    neverAgainState: false,
    days: 0,
  })
  expect(kvGetString(FOLLOW)).toBeNull()
})

test('a switch-off is seen by all readers at once and runs out after its period', () => {
  const [one, other] = [mounted(), mounted()]
  const isOff = (reader: typeof one) =>
    reader.current.notificationPermissionFollowNeverAgain.neverAgainState
  act(() =>
    one.current.handleNeverAgain(FOLLOW, one.current.notificationPermissionFollowNeverAgain),
  )
  expect(isOff(other)).toBe(true)

  jest.setSystemTime(NOW + 7 * DAY - 1000)
  expect(isOff(mounted())).toBe(true)
  jest.setSystemTime(NOW + 7 * DAY)
  expect(isOff(mounted())).toBe(false)
  expect(kvGetObj(FOLLOW)).toEqual({ type: '7', neverAgainState: false, days: 0 })
})

test('a prompt switched off for good stays off', () => {
  const first = mounted().current
  act(() => first.handleNeverAgain(PopUpKind.BybitLeagueFirstEvent, first.bybitEventNeverAgain))
  jest.setSystemTime(NOW + 5000 * DAY)
  expect(mounted().current.bybitEventNeverAgain).toEqual({
    type: '1000',
    neverAgainState: true,
    days: 0,
  })
})
