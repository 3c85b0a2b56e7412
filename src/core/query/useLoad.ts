import {
  useInfiniteQuery,
  useQuery,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseQueryOptions,
} from '@tanstack/react-query'
import { useFailure } from './failedLoads'
import { pagedLoads } from './pagedLoads'

/** What is loaded: not there yet, there, or kept from coming. `Loaded` draws all three. */
export type Load<T> = {
  data?: T
  /** Why there is no `data`. */
  failure?: Error
  refetch: () => unknown
}

/** A list that grows page by page. `PageList` draws it. */
export type PagedLoad<Row> = Load<Row[]> & {
  loadNextPage: () => void
  isLoadingMore: boolean
  /** Why the list ends before its end. */
  nextPageFailure?: Error
}

/** Loads what the options of a query describe. */
export function useLoad<Answer, T = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Error, T, Key>,
): Load<T> {
  const { data, refetch } = useQuery(options)
  return { data, failure: useFailure(options.queryKey), refetch }
}

/** The same for a list that grows; the options' `select` makes one list of its pages. */
export function usePagedLoad<Page, Row, Key extends QueryKey, Param>(
  options: UseInfiniteQueryOptions<Page, Error, Row[], Key, Param>,
): PagedLoad<Row> {
  const query = useInfiniteQuery(options)
  const { reload, ...paging } = pagedLoads(query, options.queryKey)
  return {
    data: query.data,
    failure: useFailure(options.queryKey),
    refetch: reload,
    ...paging,
  }
}
