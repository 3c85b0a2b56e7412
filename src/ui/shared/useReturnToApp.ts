import { useEffect, useEffectEvent } from 'react'
import { appState } from '@/core/device/appState'

/** Calls a function each time the app comes back to the front, which may be a day later. */
export function useReturnToApp(onReturn: () => void) {
  const returned = useEffectEvent(onReturn)
  useEffect(() => appState.listen(state => void (state === 'active' && returned())), [])
}
