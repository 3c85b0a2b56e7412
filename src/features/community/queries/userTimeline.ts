import { useInfiniteQuery } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { pagedLoads } from '@/core/query/pagedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { apiGetTimeline, type PostRecord } from '../api/posts'

/** What a user has posted, newest first. */
export function useInfiniteQueryGetUserTimeline(userId: string) {
  const queryKey = QueryCacheKeys.timeline.getUserFeeds(userId)
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => dataOr(apiGetTimeline(userId, pageParam), []),
    initialPageParam: 0,
    getNextPageParam: (lastPage: PostRecord[], pages: PostRecord[][]) =>
      lastPage.length > 0 ? pages.flat().length : undefined,
    select: ({ pages }) => pages.flat(),
    staleTime: Infinity,
  })
  const { reload, loadNextPage, ...paging } = pagedLoads(query, queryKey)
  return {
    /** Unknown until the first page is there. */
    feeds: query.data,
    failure: useFailure(queryKey),
    refetch: reload,
    fetchNextPage: loadNextPage,
    ...paging,
  }
}
