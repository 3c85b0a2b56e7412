import { useLayoutEffect } from 'react'
import { cellStore, openWindows } from './cells'

/** For a window over the app: counts it for as long as it is there. */
export function useCovers(isThere: boolean) {
  useLayoutEffect(() => {
    if (!isThere) return
    cellStore.set(openWindows, count => count + 1)
    return () => cellStore.set(openWindows, count => count - 1)
  }, [isThere])
}
