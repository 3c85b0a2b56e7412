import { useState } from 'react'
import type { LeagueRecord } from '../api/leagues'

/**
 * The league that a banner shows: the first of them until the user chooses, and again once `occasion`
 * or the choice itself has changed. It is drawn from its newest record, and stays while there is none.
 * Where the user may choose others as well, `known` has the records of all.
 */
export function useChosenLeague(leagues: LeagueRecord[], occasion: string, known = leagues) {
  const [chosen, setChosen] = useState<{ league?: LeagueRecord; from?: string }>({})
  const from = [occasion, ...leagues.map(({ id }) => id)].join()
  const isSame = chosen.from === from
  const league = isSame ? known.find(({ id }) => id === chosen.league?.id) : leagues[0]
  if (league && (league !== chosen.league || !isSame)) setChosen({ league, from })
  return [chosen.league, (next: LeagueRecord) => setChosen({ league: next, from })] as const
}
