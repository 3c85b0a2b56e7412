import { hashKey, notifyManager, type QueryKey } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { queryClient } from './queryClient'

/**
 * What `select` takes from a record that another component keeps loaded. It asks for nothing and costs
 * next to nothing, so that each row of a long list can have its own.
 */
export function useCached<T, Selected>(queryKey: QueryKey, select: (data?: T) => Selected) {
  const queryHash = hashKey(queryKey)
  return useSyncExternalStore(
    listener =>
      queryClient.getQueryCache().subscribe(({ query }) => {
        // In turn with the queries' own news.
        if (query.queryHash === queryHash) notifyManager.schedule(listener)
      }),
    () => select(queryClient.getQueryCache().get(queryHash)?.state.data as T | undefined),
  )
}
