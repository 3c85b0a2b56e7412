import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

/** Picks at random, and the same until the user comes back to the screen from another one. */
export function usePick() {
  const [draw, setDraw] = useState(Math.random)
  // While the screen is left: nothing changes under the eyes of whoever reads it.
  useFocusEffect(useCallback(() => () => setDraw(Math.random()), []))
  return <T>(choices: readonly T[]) => choices[Math.floor(draw * choices.length)]
}
