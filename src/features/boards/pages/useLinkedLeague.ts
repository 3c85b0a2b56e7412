import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { openSheets } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import type { LeagueRecord } from '@/features/leagues/api/leagues'

/**
 * Shows the league that a link names, once, as soon as it has a page. Whoever turns a page, scrolls or opens
 * something before that has begun to read, and stays there.
 */
export function useLinkedLeague(
  params: { leagueId?: string } | undefined,
  leagues: LeagueRecord[],
  /** Whether no league is still to come. */
  areKnown: boolean,
  show: (place: number) => void,
  scrollY: SharedValue<number>,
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

  const [stayHere] = useState(() => () => {
    awaited.current = undefined
  })
  useAnimatedReaction(
    () => scrollY.get() > 0,
    (isScrolled, wasScrolled) => {
      if (isScrolled && !wasScrolled) scheduleOnRN(stayHere)
    },
  )
  const isCovered = useCell(openSheets, open => open.length > 0)
  const isFocused = useIsFocused()
  const isAway = isCovered || !isFocused
  // A sheet that lay over the last screen is still closing when this one comes.
  const wasAway = useRef(true)
  useEffect(() => {
    if (isAway && !wasAway.current) stayHere()
    wasAway.current = isAway
  }, [isAway, stayHere])
  return stayHere
}
