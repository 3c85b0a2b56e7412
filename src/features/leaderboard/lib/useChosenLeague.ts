import { useState } from 'react'
import type { LeagueRecord } from '../api/leagues'

/**
 * The league that a banner shows: the first of them until the user chooses, and again once `occasion`
 * or the choice itself has changed. It is drawn from its newest record, and stays while there is none.
 */
export function useChosenLeague(leagues: LeagueRecord[], occasion: string) {
  const [chosen, setChosen] = useState<{ league?: LeagueRecord; from?: string }>({})
  const from = [occasion, ...leagues.map(({ id }) => id)].join()
  const isSame = chosen.from === from
  const league = isSame ? leagues.find(({ id }) => id === chosen.league?.id) : leagues[0]
  if (league && (league !== chosen.league || !isSame)) setChosen({ league, from })
  return [chosen.league, (next: LeagueRecord) => setChosen({ league: next, from })] as const
}
