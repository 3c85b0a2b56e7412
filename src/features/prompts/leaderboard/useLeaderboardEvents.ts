import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useReducer, useRef } from 'react'
import { isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import type { EventSTEP } from './leaderboardEvents'
import { leaderboardEvents, type LeaderboardEventState } from './leaderboardEvents'

export type LeaderboardEvents = ReturnType<typeof useLeaderboardEvents>

/**
 * What is said on the leaderboard, one after the other. It begins and goes on only while the screen is in
 * front: whoever has left it is left alone, also when they come back.
 */
export function useLeaderboardEvents(initial: LeaderboardEventState) {
  const navigation = useNavigation()
  const [state, dispatch] = useReducer(leaderboardEvents, initial)
  const isInFront = navigation.isFocused

  const onStopEvent = useCallback(() => dispatch({ type: 'event_stop' }), [])
  // A screen in a hidden tab is held still, but this reaches it.
  useEffect(() => navigation.addListener('blur', onStopEvent), [navigation, onStopEvent])

  return {
    state,
    isInFront,
    onStartAtStep: (step: EventSTEP) =>
      dispatch(isInFront() ? { type: 'event_start', step } : { type: 'event_stop' }),
    onStopEvent,
    onNextEvent: (after: LeaderboardEventState) => dispatch({ type: 'event_next', after }),
  }
}

/** What a step has to say; nothing while that isn't known yet, and `null` if there is nothing to say. */
type Prompt = (() => void) | null | undefined

/**
 * One step: it speaks once each time that the events arrive at it, as soon as nothing else lies over the
 * screen. Returns the way on, for when it has been heard.
 */
export function useEventStep(events: LeaderboardEvents, step: EventSTEP, prompt: Prompt) {
  const { state, isInFront, onNextEvent } = events
  const isCovered = useCell(isScreenCovered)
  const heard = useRef<LeaderboardEventState>(undefined)

  const speak = useEffectEvent(() => {
    if (state.eventStep !== step || heard.current === state) return
    if (prompt === null) return onNextEvent(state)
    if (!prompt || isCovered || !isInFront()) return
    heard.current = state
    prompt()
  })
  useEffect(() => speak())

  return () => {
    if (heard.current) onNextEvent(heard.current)
  }
}
