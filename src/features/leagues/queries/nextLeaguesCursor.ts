import type { LeagueRecord } from '../api/leagues'

/** Where the list of leagues goes on; a cursor that doesn't move back would load the same page for ever. */
export function nextLeaguesCursor(page: LeagueRecord[], cursor: number) {
  const ends = page.flatMap(({ end_at = 0 }) => (end_at > 0 ? [end_at] : []))
  const next = Math.min(...ends)
  return ends.length > 0 && (cursor === 0 || next < cursor) ? next : undefined
}
