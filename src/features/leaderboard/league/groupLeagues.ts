import type { LeagueRecord, ShownLeagueRecord } from '@/features/leagues/api/leagues'

type Header = { id: string; title: 'acting' | 'previous'; count?: number }
export type LeagueRow = Header | { id: string; league: LeagueRecord; isShown: boolean }

/**
 * All leagues, those first that the service shows now. It counts the previous ones itself, since not
 * all of them may be loaded. Until it has told which it shows, they stand in one list.
 */
export function groupLeagues(
  leagues: LeagueRecord[],
  shown?: ShownLeagueRecord[],
  previousCount?: number,
): LeagueRow[] {
  const shownIds = new Set(shown?.map(({ id }) => id))
  const items = leagues.map(league => {
    const { id = '' } = league
    return { id, league, isShown: shownIds.has(id) }
  })
  if (!shown) return items
  const acting = items.filter(({ isShown }) => isShown)
  return [
    { id: 'new_header', title: 'acting', count: acting.length },
    ...acting,
    { id: 'old_header', title: 'previous', count: previousCount },
    ...items.filter(({ isShown }) => !isShown),
  ]
}
