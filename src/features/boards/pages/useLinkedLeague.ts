import { useEffect, useEffectEvent, useRef } from 'react'
import type { LeagueRecord } from '@/features/leagues/api/leagues'

/**
 * Shows the league that a link names, once, as soon as it has a page. Whoever turns a page before that has
 * gone elsewhere, and stays there.
 */
export function useLinkedLeague(
  params: { leagueId?: string } | undefined,
  leagues: LeagueRecord[],
  /** Whether no league is still to come. */
  areKnown: boolean,
  show: (place: number) => void,
) {
  const awaited = useRef<string>(undefined)
  const showAwaited = useEffectEvent(() => {
    const place = leagues.findIndex(({ id }) => id === awaited.current)
    if (place >= 0 || areKnown) awaited.current = undefined
    if (place >= 0) show(place)
  })
  // Each link comes with parameters of its own, also one to the same league.
  useEffect(() => {
    awaited.current = params?.leagueId
  }, [params])
  useEffect(() => showAwaited(), [params, leagues.length, areKnown])

  return () => {
    awaited.current = undefined
  }
}
