import { nowInSeconds } from '@/core/display/dates'
import type { EventRecord } from '../../api/events'

const secondsOf = (date: string) => Date.parse(date) / 1000

/** How an event stands; nothing where its dates can't be read. */
export function eventStatus({ start_at, end_at }: Pick<EventRecord, 'start_at' | 'end_at'>) {
  const now = nowInSeconds()
  const [start, end] = [secondsOf(start_at), secondsOf(end_at)]
  if (now < start) return 'soon'
  if (now > end) return 'ended'
  return Number.isNaN(start) && Number.isNaN(end) ? undefined : 'live'
}
