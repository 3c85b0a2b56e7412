import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { usePagedLoad } from '@/core/query/useLoad'
import { apiGetTimeline, type PostRecord } from '../api/posts'

/** What a user has posted, newest first. */
export function useInfiniteQueryGetUserTimeline(userId: string) {
  const load = usePagedLoad({
    queryKey: QueryCacheKeys.timeline.getUserFeeds(userId),
    queryFn: ({ pageParam }) => dataOr(apiGetTimeline(userId, pageParam), []),
    initialPageParam: 0,
    getNextPageParam: (lastPage: PostRecord[], pages: PostRecord[][]) =>
      lastPage.length > 0 ? pages.flat().length : undefined,
    select: ({ pages }) => pages.flat(),
    staleTime: Infinity,
  })
  return { ...load, feeds: load.data, fetchNextPage: load.loadNextPage }
}
