import { useState } from 'react'
import type { FocusEvent, ViewProps } from 'react-native'
import { useSharedValue, type SharedValue } from 'react-native-reanimated'

type Hold = 'finger' | 'pointer' | 'focus'

// A press leaves its focus behind, and only a keyboard's stays to look around. A phone knows no other.
const isByKeyboard = ({ target }: FocusEvent) =>
  (target as unknown as Partial<HTMLElement>).matches?.(':focus-visible') ?? true

function watchHolds(isHeld: SharedValue<boolean>): ViewProps {
  const holds = new Set<Hold>()
  const hold = (by: Hold) => () => {
    holds.add(by)
    isHeld.set(true)
  }
  const free = (by: Hold) => () => {
    holds.delete(by)
    isHeld.set(holds.size > 0)
  }
  return {
    onTouchStart: hold('finger'),
    onTouchEnd: free('finger'),
    onTouchCancel: free('finger'),
    onPointerEnter: hold('pointer'),
    onPointerLeave: free('pointer'),
    onFocus: event => void (isByKeyboard(event) && hold('focus')()),
    onBlur: free('focus'),
  }
}

/** For what moves by itself: whether somebody holds it, by a finger, a pointer or the keyboard's focus. */
export function useHeld() {
  const isHeld = useSharedValue(false)
  const [props] = useState(() => watchHolds(isHeld))
  return { isHeld, props }
}
