import { useEffect, useState } from 'react'
import { SECOND } from '@/core/config/time'

/** The seconds until another code may be asked for; none, and it may be. */
export function useResendWait() {
  // Taken from the clock, since a phone that sleeps stops the timers.
  const [end, setEnd] = useState(0)
  const [secondsLeft, setSecondsLeft] = useState(0)

  useEffect(() => {
    if (!end) return
    const timer = setInterval(() => {
      const left = Math.max(0, Math.round((end - Date.now()) / SECOND))
      setSecondsLeft(left)
      if (!left) setEnd(0)
    }, SECOND)
    return () => clearInterval(timer)
  }, [end])

  return {
    secondsLeft,
    startWait(seconds: number) {
      setEnd(Date.now() + seconds * SECOND)
      setSecondsLeft(seconds)
    },
    endWait() {
      setEnd(0)
      setSecondsLeft(0)
    },
  }
}
