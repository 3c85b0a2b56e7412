import type { QueryFunction, QueryKey } from '@tanstack/react-query'
import { queryClient } from './queryClient'

/**
 * Loads what a query holds again, with one attempt, and settles however that ends. The `refetch` of a
 * query that is asked for until it is there settles only once it has succeeded.
 */
export async function reload<T, Key extends QueryKey>({
  queryKey,
  queryFn,
}: {
  queryKey: Key
  queryFn?: QueryFunction<T, Key>
}) {
  const { signal } = new AbortController()
  try {
    const data = await queryFn?.({ client: queryClient, queryKey, signal, meta: undefined })
    // An answer that is still under way would be older than this one.
    await queryClient.cancelQueries({ queryKey, exact: true })
    queryClient.setQueryData(queryKey, data)
  } catch {
    // The last good record stays, and the query goes on by itself.
  }
}
