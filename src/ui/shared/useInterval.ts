import { useEffect, useEffectEvent } from 'react'

/** Calls the newest callback every `delay` ms; null stops it. */
export function useInterval(callback: () => void, delay: number | null) {
  const tick = useEffectEvent(callback)
  useEffect(() => {
    if (delay === null) return
    const timer = setInterval(() => tick(), delay)
    return () => clearInterval(timer)
  }, [delay])
}
