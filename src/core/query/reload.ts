import type { QueryFunction, QueryKey } from '@tanstack/react-query'
import { queryClient } from './queryClient'

type Query<T, Key extends QueryKey> = { queryKey: Key; queryFn?: QueryFunction<T, Key> }

/** Asks once for what a query holds, shows it, and gives it. Raises when it doesn't come. */
export async function askOnce<T, Key extends QueryKey>({ queryKey, queryFn }: Query<T, Key>) {
  const { signal } = new AbortController()
  const data = await queryFn?.({ client: queryClient, queryKey, signal, meta: undefined })
  // An answer that is still under way would be older than this one.
  await queryClient.cancelQueries({ queryKey, exact: true })
  queryClient.setQueryData(queryKey, data)
  return data
}

/**
 * Loads what a query holds again, and settles after one attempt, however that ends. The `refetch` of a query
 * settles only after all its tries.
 */
export const reload = <T, Key extends QueryKey>(query: Query<T, Key>) =>
  askOnce(query).then(
    () => {},
    // The last good record stays, and the query goes on by itself until it has a newer one.
    () => void queryClient.invalidateQueries({ queryKey: query.queryKey, exact: true }),
  )

/**
 * For a screen that couldn't be drawn: what it fell over may be an answer, which would take it down again. Others
 * go on showing what they have until there is a newer one.
 */
export function forgetLoads() {
  // Not by `type: 'inactive'`: a hidden screen shows what it doesn't ask for at the moment.
  queryClient.removeQueries({ predicate: query => query.getObserversCount() === 0 })
  void queryClient.invalidateQueries()
}
