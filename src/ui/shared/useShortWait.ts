import { useEffect, useState } from 'react'
import { SECOND } from '@/core/config/time'

const LONGEST_WAIT = 2 * SECOND

/** Whether to hold back what is there for what is still coming, so that they appear together. Not for long. */
export function useShortWait(isComing: boolean) {
  const [isOver, setIsOver] = useState(false)
  useEffect(() => {
    if (!isComing) return
    const timer = setTimeout(() => setIsOver(true), LONGEST_WAIT)
    return () => {
      clearTimeout(timer)
      setIsOver(false)
    }
  }, [isComing])
  return isComing && !isOver
}
