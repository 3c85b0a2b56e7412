import { format } from 'date-fns/format'
import { ONE_DAY_SECONDS, ONE_HOUR_SECONDS, ONE_MIN_SECONDS } from '@/core/config/constants'
import { DAY, HOUR } from '@/core/config/time'
import { serviceTime } from '@/core/http/serviceTime'
import { getMessage } from '@/i18n/getMessage'
import { twoDigits } from './numbers'
import { getUtcOffset } from './utcOffset'

/** A number counts seconds since 1970; a text is a date as the service writes it. */
type TimeValue = number | string | Date | null | undefined

export const daysOfWeekEn = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const
export const daysOfWeekKo = [
  '일요일',
  '월요일',
  '화요일',
  '수요일',
  '목요일',
  '금요일',
  '토요일',
] as const

const dateOf = (time: number | string | Date) =>
  new Date(typeof time === 'number' ? time * 1000 : time)

/** The time by a pattern such as "MMM dd, yyyy", in the device's time zone; empty when there is none. */
export function formatDate(time: TimeValue, pattern = 'MM-dd HH:mm') {
  const date = time ? dateOf(time) : undefined
  return date && !Number.isNaN(date.getTime()) ? format(date, pattern) : ''
}

export const formatDateLong = (time: TimeValue, pattern = 'yyyy-MM-dd HH:mm') =>
  formatDate(time, pattern)

/** The time with the device's offset of that moment behind it: "2024-05-07 09:00 (UTC +9)". */
export function formattedUTCOffset(time: TimeValue, pattern?: string) {
  const text = formatDateLong(time, pattern)
  return time && text ? `${text} ${getUtcOffset(dateOf(time).getTimezoneOffset())}` : ''
}

/** "Just now", minutes or hours ago, then the date. */
export function getRelativeTime(seconds: number, now = serviceTime() / 1000) {
  const ago = now - seconds
  if (ago < ONE_MIN_SECONDS) return getMessage('utils.common.getRelativeTime.now')
  if (ago < ONE_HOUR_SECONDS) {
    const minute = Math.floor(ago / ONE_MIN_SECONDS)
    return getMessage('utils.common.getRelativeTime.minutes', { minute })
  }
  if (ago < ONE_DAY_SECONDS) {
    const hours = Math.floor(ago / ONE_HOUR_SECONDS)
    return getMessage('utils.common.getRelativeTime.hours', { hours })
  }
  return formatDate(seconds, getMessage('utils.common.getRelativeTime.date.format'))
}

export const formatDDay = (day?: number | null) =>
  day ? getMessage('utils.common.d.day', { day }) : ''

/** The service's day, which is the same everywhere, at a time in milliseconds. */
export const utcDate = (time: number) => new Date(time).toISOString().slice(0, 10)

/** Now, as the service writes its times: in whole Unix seconds. */
export const nowInSeconds = () => Math.floor(serviceTime() / 1000)

/** What is left until a date: whole days, and beside them all hours (not those of the day) and minutes. */
export function getDaysUntil(time?: TimeValue, now = nowInSeconds()) {
  const target = time ? Math.trunc(dateOf(time).getTime() / 1000) : 0
  const left = target - now
  return {
    diffInDays: Math.floor(left / ONE_DAY_SECONDS),
    hour: twoDigits(Math.floor(left / ONE_HOUR_SECONDS)),
    minute: twoDigits(Math.floor((left % ONE_HOUR_SECONDS) / ONE_MIN_SECONDS)),
  }
}

const shortestTime = (hour: string, minute: string) =>
  getMessage('utils.common.hoursMinutes.shortest', { hour, minute })

/** "D-3", on the last day the hours and minutes left, afterwards nothing. */
export function getDdayRemainTime(time: TimeValue, formatTime = shortestTime, now?: number) {
  const { diffInDays, hour, minute } = getDaysUntil(time, now)
  if (diffInDays < 0) return ''
  return diffInDays === 0 ? formatTime(hour, minute) : formatDDay(diffInDays)
}

export const isSameDay = (a: Date, b: Date) =>
  a.getFullYear() === b.getFullYear() &&
  a.getMonth() === b.getMonth() &&
  a.getDate() === b.getDate()

/** Local midnight of a day written as the number yyyymmdd. */
export const getDateFromDay = (day: number) =>
  new Date(Math.floor(day / 10_000), (Math.floor(day / 100) % 100) - 1, day % 100)

export const getFullTimestampFromDay = (day: number) => getDateFromDay(day).getTime()

/** Today as "2024-05-07". */
export const getLocalDate = () => format(new Date(), 'yyyy-MM-dd')

/** Whole days from `a` to `b`. */
export const getDayDifference = (a: Date, b: Date) => Math.floor((b.getTime() - a.getTime()) / DAY)

export const getDayDifferenceFromDate = (date: string) =>
  getDayDifference(new Date(serviceTime()), new Date(date))

export const getHourDifferenceFromDate = (date: string) =>
  Math.floor((new Date(date).getTime() - serviceTime()) / HOUR)

/** Whether so many days have passed since a time in Unix seconds. */
export const getIsOverTimeDays = (time: number, days: number, now = serviceTime()) =>
  Math.round(now / 1000) - time >= days * ONE_DAY_SECONDS
