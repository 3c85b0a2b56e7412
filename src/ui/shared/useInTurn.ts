import { useIsFocused } from '@react-navigation/native'
import { useQueryClient, type QueryKey } from '@tanstack/react-query'
import { startTransition, useEffect, useState } from 'react'
import { SECOND } from '@/core/config/time'

const LONGEST_WAIT = 3 * SECOND

/**
 * How many parts of a screen are there: the first ones at once, the others one after the other, each
 * when those before it have what they load, as far as its key begins with `awaited`. So what is in sight
 * doesn't wait for what isn't, and a service that keeps silent holds nothing back for long. No part comes
 * while another screen lies above.
 */
export function useInTurn(count: number, first: number, pauseMs: number, awaited: QueryKey) {
  const isFocused = useIsFocused()
  const queryClient = useQueryClient()
  const [queryKey] = useState(awaited)
  const [start] = useState(() => performance.now())
  const [shown, setShown] = useState(first)
  useEffect(() => {
    if (!isFocused || shown >= count) return
    const timer = setInterval(() => {
      const isLoading = queryClient.isFetching({ queryKey }) > 0
      if (isLoading && performance.now() - start < LONGEST_WAIT) return
      clearInterval(timer)
      startTransition(() => setShown(shown + 1))
    }, pauseMs)
    return () => clearInterval(timer)
  }, [isFocused, shown, count, pauseMs, start, queryClient, queryKey])
  return shown
}
