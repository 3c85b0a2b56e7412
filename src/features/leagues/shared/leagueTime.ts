import { ONE_DAY_SECONDS, ONE_HOUR_SECONDS } from '@/core/config/constants'
import { nowInSeconds } from '@/core/display/dates'
import { serviceTime } from '@/core/http/serviceTime'
import { getMessage } from '@/i18n/getMessage'
import type { LeagueRecord } from '../api/leagues'

export type LeagueStatus = 'soon' | 'live' | 'ended'

/** Where a league stands in its time; nothing for a league without a start or an end. */
export function getLeagueStatus(start?: number, end?: number): LeagueStatus | undefined {
  if (!start || !end) return undefined
  const now = nowInSeconds()
  if (now < start) return 'soon'
  return now >= end ? 'ended' : 'live'
}

/** "left" tells until when a running league goes on, "to" when a league starts. */
export function renderLeagueTime(kind: 'left' | 'to', start = 0, end = 0) {
  const now = nowInSeconds()
  const isStarted = now >= start
  const remaining = (isStarted ? end : start) - now
  if (remaining > ONE_DAY_SECONDS) {
    const days = Math.floor(remaining / ONE_DAY_SECONDS)
    return getMessage(`Rank.LeagueListItem.league.days.${kind}`, { days })
  }
  if (remaining > ONE_HOUR_SECONDS) {
    const hours = Math.floor(remaining / ONE_HOUR_SECONDS)
    return getMessage(`Rank.LeagueListItem.league.hours.${kind}`, { hours })
  }
  return getMessage(`Rank.LeagueListItem.league.${isStarted ? 'endsoon' : 'startsoon'}`)
}

/** Whether it's too late to sign up; a league may have no deadline. */
export const isRegistrationClosed = ({ register_by = 0 }: LeagueRecord) =>
  register_by !== 0 && register_by < serviceTime() / 1000

export const hasEnded = ({ end_at = 0 }: LeagueRecord) => nowInSeconds() >= end_at

/** Whether a league still takes people in; without a deadline it does so until its end. */
const isOpen = (league: LeagueRecord) => !isRegistrationClosed(league) && !hasEnded(league)

/** Whether a league's banner offers to join it. */
export const isJoinableFromBanner = (league: LeagueRecord) =>
  Boolean(league.can_join) && !league.is_joined && isOpen(league)

/** Whether a league's banner says that the user takes part. */
export const isParticipating = (league: LeagueRecord) => Boolean(league.is_joined) && isOpen(league)

/** Whether the rows of a league offer to join it: a late joiner may still come in while unranked. */
export function isJoinableFromRow(league: LeagueRecord) {
  const now = nowInSeconds()
  const { can_join, is_joined, register_by = 0, end_at = 0, my_league_rank = 0 } = league
  return (
    Boolean(can_join) &&
    !is_joined &&
    register_by !== 0 &&
    now <= end_at &&
    (register_by >= now || my_league_rank === 0)
  )
}
