import { format } from 'date-fns/format'
import { ONE_DAY_SECONDS, ONE_MIN_SECONDS } from '@/core/config/constants'
import { DAY } from '@/core/config/time'
import { serviceTime } from '@/core/http/serviceTime'
import { twoDigits } from './numbers'

// Ranks and earnings are counted by days that begin at 00:00 UTC. An offset is given as the platform
// gives it: minutes behind UTC, so -540 in Korea.
const MINUTES_PER_HOUR = 60
const MINUTES_PER_DAY = ONE_DAY_SECONDS / ONE_MIN_SECONDS

const currentOffset = () => new Date().getTimezoneOffset()

function partsOf(offset: number) {
  const minutesApart = Math.abs(offset)
  return {
    sign: offset > 0 ? '-' : '+',
    hours: Math.floor(minutesApart / MINUTES_PER_HOUR),
    minutes: minutesApart % MINUTES_PER_HOUR,
  }
}

/** "(UTC +9)", "(UTC +5:30)" */
export function getUtcOffset(offset: number) {
  const { sign, hours, minutes } = partsOf(offset)
  return `(UTC ${sign}${hours}${minutes ? `:${twoDigits(minutes)}` : ''})`
}

const utcMidnight = () => new Date(Math.floor(Date.now() / DAY) * DAY)

/** "UTC+9", "UTC+05:30": the offset at today's 00:00 UTC. */
export function getUtcOffsetString() {
  const { sign, hours, minutes } = partsOf(utcMidnight().getTimezoneOffset())
  return minutes ? `UTC${sign}${twoDigits(hours)}:${twoDigits(minutes)}` : `UTC${sign}${hours}`
}

/** What a clock here shows at today's 00:00 UTC: "09:00" in Korea. */
export const getLocalTimeFromUtcMidnight = () => format(utcMidnight(), 'HH:mm')

/** The current time as a clock in UTC shows it. */
export function formattedUTC(pattern = 'yyyy-MM-dd HH:mm') {
  const now = new Date(serviceTime())
  // A clock here has no such hour on the day that it is put forward, but every day has its noon.
  const noon = new Date(
    now.getUTCFullYear(),
    now.getUTCMonth(),
    now.getUTCDate(),
    12,
    now.getUTCMinutes(),
  )
  return format(noon, pattern.replace('HH', `'${twoDigits(now.getUTCHours())}'`))
}

/** How far this place is from UTC; `fastEnum` is 1 ahead of it, -1 behind and 0 on it. */
export function offsetTimeFromUTC() {
  const offset = currentOffset()
  const { hours, minutes } = partsOf(offset)
  return { hours, minutes, fastEnum: Math.sign(0 - offset) }
}

/** The local time of the daily reset on a clock of twelve hours. */
export function getLocalUpdateTime() {
  const minutes = (MINUTES_PER_DAY - currentOffset()) % MINUTES_PER_DAY
  const hours = Math.floor(minutes / MINUTES_PER_HOUR)
  return {
    isPM: hours >= 12 ? 1 : 0,
    hours: hours % 12 || 12,
    minutes: twoDigits(minutes % MINUTES_PER_HOUR),
  }
}
