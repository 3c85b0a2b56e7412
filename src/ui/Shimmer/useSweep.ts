import { useEffect } from 'react'
import {
  cancelAnimation,
  Easing,
  makeMutable,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { PERIOD } from './period'

// One sweep for all shapes: so those of a placeholder keep in step, however many there are.
const sweep = makeMutable(0)
let shapes = 0

/** Runs from 0 to 1 again and again while any shape is shown. */
export function useSweep() {
  useEffect(() => {
    shapes += 1
    if (shapes === 1) {
      sweep.set(0)
      sweep.set(withRepeat(withTiming(1, { duration: PERIOD, easing: Easing.linear }), -1))
    }
    return () => {
      shapes -= 1
      if (shapes === 0) cancelAnimation(sweep)
    }
  }, [])
  return sweep
}
