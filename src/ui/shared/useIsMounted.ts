import { useEffect, useRef } from 'react'

/** Asked after an answer that took its time: whether what waited for it is still there. */
export function useIsMounted() {
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return () => isMounted.current
}
