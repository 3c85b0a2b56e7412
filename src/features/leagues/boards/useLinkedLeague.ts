import { useEffect, useEffectEvent, useRef } from 'react'
import type { LeagueRecord } from '@/features/leaderboard/api/leagues'

/**
 * Shows the league that a link names, once, as soon as the leagues are known. Whoever turns a page before
 * that has gone elsewhere, and stays there.
 */
export function useLinkedLeague(
  params: { leagueId?: string } | undefined,
  leagues: LeagueRecord[],
  show: (place: number) => void,
) {
  const awaited = useRef<string>(undefined)
  const areKnown = leagues.length > 0

  const showAwaited = useEffectEvent(() => {
    const place = leagues.findIndex(({ id }) => id === awaited.current)
    awaited.current = undefined
    if (place >= 0) show(place)
  })
  // Each link comes with parameters of its own, also one to the same league.
  useEffect(() => {
    awaited.current = params?.leagueId
  }, [params])
  useEffect(() => {
    if (areKnown) showAwaited()
  }, [params, areKnown])

  return () => {
    awaited.current = undefined
  }
}
