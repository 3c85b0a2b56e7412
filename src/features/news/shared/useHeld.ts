import { useState } from 'react'
import type { FocusEvent, ViewProps } from 'react-native'

type Hold = 'finger' | 'pointer' | 'focus'

// A press leaves its focus behind, and only a keyboard's stays to look around. A phone knows no other.
const isByKeyboard = ({ target }: FocusEvent) =>
  (target as unknown as Partial<HTMLElement>).matches?.(':focus-visible') ?? true

function watchHolds() {
  const holds = new Set<Hold>()
  const hold = (by: Hold) => () => void holds.add(by)
  const free = (by: Hold) => () => void holds.delete(by)
  const props: ViewProps = {
    onTouchStart: hold('finger'),
    onTouchEnd: free('finger'),
    onTouchCancel: free('finger'),
    onPointerEnter: hold('pointer'),
    onPointerLeave: free('pointer'),
    onFocus: event => void (isByKeyboard(event) && holds.add('focus')),
    onBlur: free('focus'),
  }
  return { isHeld: () => holds.size > 0, props }
}

/** For what moves by itself: whether somebody holds it, by a finger, a pointer or the keyboard's focus. */
export const useHeld = () => useState(watchHolds)[0]
