import { useEffect, useState } from 'react'
import { SECOND, startWatch } from '@/core/config/time'

/** The seconds until another code may be asked for; none, and it may be. */
export function useResendWait() {
  // Timers alone would stand still while the phone sleeps.
  const [wait, setWait] = useState<{ seconds: number; passed: () => number }>()
  const [secondsLeft, setSecondsLeft] = useState(0)

  useEffect(() => {
    if (!wait) return
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round(wait.seconds - wait.passed() / SECOND))
      setSecondsLeft(left)
      if (!left) setWait(undefined)
    }, SECOND)
    return () => clearInterval(timer)
  }, [wait])

  return {
    secondsLeft,
    startWait(seconds: number) {
      setWait({ seconds, passed: startWatch() })
      setSecondsLeft(seconds)
    },
    endWait() {
      setWait(undefined)
      setSecondsLeft(0)
    },
  }
}
