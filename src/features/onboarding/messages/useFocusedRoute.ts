import { useSyncExternalStore } from 'react'
import { navigationRef } from '@/core/navigation/navigation'

/** The screen in front, wherever it lies. Until a tab has been opened, that is the tab itself. */
export const useFocusedRoute = () =>
  useSyncExternalStore(
    listener => navigationRef.addListener('state', listener),
    () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  )
