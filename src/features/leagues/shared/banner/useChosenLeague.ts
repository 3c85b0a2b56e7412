import { useState } from 'react'
import type { LeagueRecord } from '../../api/leagues'

type Choice = { league?: LeagueRecord; userId?: string; from?: string }

/**
 * The league that a banner shows: the first of them until the user chooses, and again after a refresh or
 * once the choice itself has changed. It is drawn from its newest record, and stays while there is none;
 * only that of another user tells nothing of this one. Where the user may choose others as well, `known`
 * has the records of all.
 */
export function useChosenLeague(
  userId: string,
  leagues: LeagueRecord[],
  { refetchTry = 0, known = leagues } = {},
) {
  const [chosen, setChosen] = useState<Choice>({})
  const from = [refetchTry, ...leagues.map(({ id }) => id)].join()
  const isOwn = chosen.userId === userId
  const isSame = isOwn && chosen.from === from
  const league = isSame ? known.find(({ id }) => id === chosen.league?.id) : leagues[0]
  if (league && (league !== chosen.league || !isSame)) setChosen({ league, userId, from })
  const choose = (next: LeagueRecord) => setChosen({ league: next, userId, from })
  return [isOwn ? chosen.league : undefined, choose] as const
}
