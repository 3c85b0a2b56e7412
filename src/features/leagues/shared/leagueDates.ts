import { formatDate } from '@/core/display/dates'
import { getMessage } from '@/i18n/getMessage'

/** From when to when a league goes on. */
export const leagueDates = (start?: number, end?: number) =>
  [
    formatDate(start, getMessage('Rank.LeagueListItem.league.start.date.format')),
    formatDate(end, getMessage('Rank.LeagueListItem.league.ended.date.format')),
  ].join(' - ')
