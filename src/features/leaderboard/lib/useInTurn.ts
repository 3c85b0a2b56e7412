import { useQueryClient } from '@tanstack/react-query'
import { startTransition, useEffect, useState } from 'react'

const LONGEST_WAIT_MS = 5000

/**
 * How many parts of a screen are there: the first ones at once, the others one after the other, each
 * when those before it have what they asked for. So what is in sight never waits for what isn't.
 */
export function useInTurn(count: number, first: number, pauseMs: number) {
  const queryClient = useQueryClient()
  const [shown, setShown] = useState(first)
  useEffect(() => {
    if (shown >= count) return
    const start = Date.now()
    const timer = setInterval(() => {
      if (queryClient.isFetching() > 0 && Date.now() - start < LONGEST_WAIT_MS) return
      clearInterval(timer)
      startTransition(() => setShown(shown + 1))
    }, pauseMs)
    return () => clearInterval(timer)
  }, [shown, count, pauseMs, queryClient])
  return shown
}
