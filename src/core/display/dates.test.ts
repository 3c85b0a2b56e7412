import { setMessageLanguage } from '@/i18n/getMessage'
import { setTimeZone } from '@/testing/setTimeZone'
import * as dates from './dates'

// The evening of 14 November in UTC is the morning of the 15th in Korea.
const NOW = Date.UTC(2023, 10, 14, 22, 13, 20)
const now = NOW / 1000
const ahead = (hours: number, minutes = 0) => new Date(NOW + (hours * 60 + minutes) * 60_000)

beforeEach(() => {
  jest.useFakeTimers({ now: NOW })
  setTimeZone('Asia/Seoul')
  setMessageLanguage('en')
})
afterAll(() => setTimeZone('UTC'))

test.each([
  [now, undefined, '11-15 07:13'],
  ['2023-11-14T22:13:20Z', 'MMM dd, yyyy HH:mm', 'Nov 15, 2023 07:13'],
  [new Date(NOW), 'yyyy년 MM월 dd일', '2023년 11월 15일'],
  [0, undefined, ''],
  ['', undefined, ''],
  [undefined, undefined, ''],
  ['no date', undefined, ''],
])('formatDate of %p by %p gives %p', (time, pattern, text) =>
  expect(dates.formatDate(time, pattern)).toBe(text),
)

test('the long forms show the year, and the offset where it matters', () => {
  expect(dates.formatDateLong(now)).toBe('2023-11-15 07:13')
  expect(dates.formattedUTCOffset(now)).toBe('2023-11-15 07:13 (UTC +9)')
  expect(dates.formattedUTCOffset(0)).toBe('')
})

test.each([
  [-100, 'Just now', '방금'],
  [59, 'Just now', '방금'],
  [60, '1 minute ago', '1분 전'],
  [3599, '59 minutes ago', '59분 전'],
  [3600, '1 hour ago', '1시간 전'],
  [86_399, '23 hours ago', '23시간 전'],
  [86_400, 'Nov 14, 2023', '2023년 11월 14일'],
])('%p seconds ago reads %p and %p', (seconds, english, korean) => {
  expect(dates.getRelativeTime(now - seconds)).toBe(english)
  setMessageLanguage('ko')
  expect(dates.getRelativeTime(now - seconds)).toBe(korean)
})

test.each([
  [ahead(5, 7), '05H 07M', '05시간 07분'],
  [ahead(49), 'D-2', 'D-2'],
  [ahead(-1), '', ''],
])('the time left until %p reads %p and %p', (date, english, korean) => {
  expect(dates.getDdayRemainTime(date)).toBe(english)
  setMessageLanguage('ko')
  expect(dates.getDdayRemainTime(date)).toBe(korean)
})

test('hours until a date are counted over all days', () => {
  expect(dates.getDaysUntil(ahead(49, 5))).toEqual({ diffInDays: 2, hour: '49', minute: '05' })
  expect(dates.getDaysUntil().diffInDays).toBeLessThan(0)
  expect(dates.getDdayRemainTime(ahead(1, 2), (hour, minute) => `${hour}:${minute}`)).toBe('01:02')
})

test('a D-day count shows only when days are left', () => {
  expect([3, 0, undefined].map(dates.formatDDay)).toEqual(['D-3', '', ''])
})

test('day numbers are local midnights', () => {
  expect(dates.getFullTimestampFromDay(20240229)).toBe(Date.UTC(2024, 1, 28, 15))
  expect(dates.getLocalDate()).toBe('2023-11-15')
})

test('differences are rounded down, also into the past', () => {
  expect(dates.getDayDifferenceFromDate(ahead(47).toISOString())).toBe(1)
  expect(dates.getDayDifferenceFromDate(ahead(-1).toISOString())).toBe(-1)
  expect(dates.getHourDifferenceFromDate(ahead(47, 59).toISOString())).toBe(47)
})

test('days are over to the second', () => {
  expect(dates.getIsOverTimeDays(now - 3 * 86_400, 3)).toBe(true)
  expect(dates.getIsOverTimeDays(now - 3 * 86_400 + 1, 3)).toBe(false)
})

test('the same day is the same date here, not in UTC', () => {
  const localTime = (day: number, hour: number, minute: number) =>
    new Date(2024, 4, day, hour, minute)
  expect(dates.isSameDay(localTime(3, 0, 1), localTime(3, 23, 59))).toBe(true)
  expect(dates.isSameDay(localTime(3, 23, 59), localTime(4, 0, 1))).toBe(false)
})
