import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'

function useScreenReader() {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn)
    const { remove } = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    return remove
  }, [])
  return isOn
}

/** For what moves by itself: not where the user wants no motion, nor away from a screen reader. */
export function useStandsStill() {
  const isReduced = useReducedMotion()
  return useScreenReader() || isReduced
}
