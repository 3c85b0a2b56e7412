import { useEffectEvent, useLayoutEffect } from 'react'
import { backButton } from '@/core/device/backButton'

/** While active, the back button does this and nothing else. In the browser Escape is one too. */
export function useBackButton(isActive: boolean, onBack: () => void) {
  const back = useEffectEvent(onBack)
  // A layout effect ends also when the screen around is frozen, since another one has taken its place.
  useLayoutEffect(() => {
    if (!isActive) return
    return backButton.listen(() => {
      back()
      return true
    })
  }, [isActive])
}
