import { useEffect, useEffectEvent } from 'react'

/** Loads a section's data when it is first shown and at each pull to refresh. */
export function useRefetchOnTry(refetchTry: number, refetch: () => unknown) {
  const run = useEffectEvent(() => void refetch())
  useEffect(() => run(), [refetchTry])
}
