import { useEffect, useEffectEvent, useState } from 'react'
import { SECOND, startWatch } from '@/core/config/time'

/**
 * Seconds left of `seconds`, counting down while it runs; a pause keeps the count. Timers alone
 * would stand still while the phone sleeps.
 */
export function useCountdown(seconds: number, isRunning: boolean) {
  const [count, setCount] = useState(seconds)
  const isCounting = isRunning && count > 0
  const countNow = useEffectEvent(() => count)
  useEffect(() => {
    if (!isCounting) return
    const first = countNow()
    const passed = startWatch()
    const tick = () => setCount(Math.max(0, Math.round(first - passed() / SECOND)))
    const timer = setInterval(tick, SECOND)
    return () => clearInterval(timer)
  }, [isCounting])
  return count
}
