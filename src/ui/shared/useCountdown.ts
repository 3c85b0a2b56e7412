import { useEffect, useEffectEvent, useState } from 'react'
import { SECOND } from '@/core/config/time'

/**
 * Seconds left of `seconds`, counting down while it runs; a pause keeps the count. It is taken from the
 * clock, since a phone that sleeps stops the timers.
 */
export function useCountdown(seconds: number, isRunning: boolean) {
  const [count, setCount] = useState(seconds)
  const isCounting = isRunning && count > 0
  const deadline = useEffectEvent(() => Date.now() + count * SECOND)
  useEffect(() => {
    if (!isCounting) return
    const end = deadline()
    const tick = () => setCount(Math.max(0, Math.round((end - Date.now()) / SECOND)))
    const timer = setInterval(tick, SECOND)
    return () => clearInterval(timer)
  }, [isCounting])
  return count
}
