import { LeaderboardPlaceHolder } from '../shared/LeaderboardPlaceHolder'
import { useBoardRows } from '../shared/useBoardRows'

const MOST_ROWS = 14

/** Fills a board whose rows are still to come, as far as it can be seen. */
export function BoardPlaceHolder() {
  const rows = Math.min(useBoardRows() + 1, MOST_ROWS)
  return Array.from({ length: rows }, (_, row) => <LeaderboardPlaceHolder key={row} />)
}
