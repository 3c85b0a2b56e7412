import { useEffect, useEffectEvent } from 'react'
import { Dimensions } from 'react-native'

const SETTLED_AFTER = 500

/** Calls the newest function once the window has been turned or resized, and what is in it stands still. */
export function useAfterResize(callback: () => void) {
  const run = useEffectEvent(callback)
  useEffect(() => {
    let timer: NodeJS.Timeout | undefined
    const subscription = Dimensions.addEventListener('change', () => {
      clearTimeout(timer)
      timer = setTimeout(() => run(), SETTLED_AFTER)
    })
    return () => {
      clearTimeout(timer)
      subscription.remove()
    }
  }, [])
}
