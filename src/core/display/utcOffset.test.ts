import { getMessage, setMessageLanguage } from '@/i18n/getMessage'
import { setTimeZone } from '@/testing/setTimeZone'
import * as offsets from './utcOffset'

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2024, 0, 10, 22, 5) }))
afterAll(() => setTimeZone('UTC'))

test.each([
  [-540, '(UTC +9)'],
  [300, '(UTC -5)'],
  [0, '(UTC +0)'],
  [-330, '(UTC +5:30)'],
  [210, '(UTC -3:30)'],
])('an offset of %p minutes reads %p', (offset, text) =>
  expect(offsets.getUtcOffset(offset)).toBe(text),
)

test.each([
  ['Asia/Seoul', 'UTC+9', '09:00', [9, '00', 0], [9, 0, 1]],
  ['Asia/Kolkata', 'UTC+05:30', '05:30', [5, '30', 0], [5, 30, 1]],
  ['America/New_York', 'UTC-5', '19:00', [7, '00', 1], [5, 0, -1]],
  ['America/St_Johns', 'UTC-03:30', '20:30', [8, '30', 1], [3, 30, -1]],
  ['UTC', 'UTC+0', '00:00', [12, '00', 0], [0, 0, 0]],
])('the daily reset in %s', (zone, offset, localTime, update, fromUtc) => {
  setTimeZone(zone)
  expect(offsets.getUtcOffsetString()).toBe(offset)
  expect(offsets.getLocalTimeFromUtcMidnight()).toBe(localTime)
  const { hours, minutes, isPM } = offsets.getLocalUpdateTime()
  expect([hours, minutes, isPM]).toEqual(update)
  expect(Object.values(offsets.offsetTimeFromUTC())).toEqual(fromUtc)
  expect(offsets.formattedUTC()).toBe('2024-01-10 22:05')
})

test('the time in UTC is right while the clocks here are put forward', () => {
  setTimeZone('America/New_York')
  jest.setSystemTime(Date.UTC(2024, 2, 10, 2, 30))
  expect(offsets.formattedUTC('MMM dd, yyyy HH:mm')).toBe('Mar 10, 2024 02:30')
})

test('the explanation of the daily reset tells how far away UTC is', () => {
  const explain = () =>
    getMessage(
      'components.ExplanationModal.guides.DayTimeZoneContainer.desc',
      offsets.offsetTimeFromUTC(),
    ).split('\n')[1]
  setTimeZone('Asia/Seoul')
  expect(explain()).toBe('Your current time zone is 9 hours ahead of UTC.')
  setMessageLanguage('ko')
  expect(explain()).toBe('현재 지역의 시간은 UTC보다 9시간 빠릅니다.')
})
