/*
 * Reports the board that the pager has come to rest on and stores it as the current tab. The first
 * two pages are fixed, and any later one is looked up among the leagues and stored by its id.
 */
import { currentLeaderbaordTab, cellStore } from '@/core/state/cells'
import { sendEvent } from '@/core/telemetry/events'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { boardFilterOf } from '../shared/boardFilters'
import { FIRST_LEAGUE_PAGE } from './useLeaderboard'

/** Tells which board the user has turned to, with the filter that it has. */
export function logBoard(page: number, leagues: LeagueRecord[]) {
  const { sortType, period, isOnlyFollows: isOnlyFollow } = boardFilterOf('main')
  if (page === 0) {
    sendEvent('leaderboard__scroll_to_main', { type: sortType, period, isOnlyFollow })
    cellStore.set(currentLeaderbaordTab, 'main')
  } else if (page === 1) {
    sendEvent('leaderboard__scroll_to_copy', { period: boardFilterOf('copyLeaders').period })
    cellStore.set(currentLeaderbaordTab, 'copy')
  } else {
    // Page 2 is the first league, at index 0.
    const league = leagues[page - FIRST_LEAGUE_PAGE]
    // If the page has no league, the stored tab stays as it was.
    if (!league) return
    const { id = '', name } = league
    sendEvent('leaderboard__scroll_to_league', { id, name, isOnlyFollow })
    cellStore.set(currentLeaderbaordTab, id)
  }
}
