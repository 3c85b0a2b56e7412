import type { QueryKey } from '@tanstack/react-query'
import { queryClient } from './queryClient'

/** Changes what a query holds after the server has changed it too. */
export function patch<T>(queryKey: QueryKey, change: (data?: T) => T | undefined) {
  const isLoading = queryClient.isFetching({ queryKey }) > 0
  queryClient.setQueriesData<T>({ queryKey }, change)
  // An answer that is under way may be from before the change.
  if (isLoading) void queryClient.invalidateQueries({ queryKey })
}

export const addId =
  (id: string) =>
  (ids: string[] = []) =>
    ids.includes(id) ? ids : [...ids, id]

export const removeId =
  (id: string) =>
  (ids: string[] = []) =>
    ids.filter(other => other !== id)
