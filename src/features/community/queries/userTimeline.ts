/*
 * Loads the posts of one user page by page and shows them as one list. A page is asked for by the
 * number of posts already loaded, and the raw pages stay in the cache while `select` joins them
 * and drops rows without a writer. An empty result is asked for once more by the hook.
 */
import { infiniteQueryOptions } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { usePagedLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofViewer } from '@/core/session/userQuery'
import { apiGetTimeline, type PostRecord } from '../api/posts'
import { FRESH_FOR } from './feeds'
import { expirePosts } from './post'
import { withWriters } from './withWriters'

export const userFeedOf = (viewerId: string, userId: string) =>
  infiniteQueryOptions({
    queryKey: QueryCacheKeys.timeline.getUserFeeds(userId, viewerId),
    queryFn({ pageParam }) {
      // Offset 0 means that the list begins anew, so the cached details of posts are marked as old
      // too.
      if (pageParam === 0) expirePosts()
      return ofViewer(viewerId, () => dataOr(apiGetTimeline(userId, pageParam), [])).queryFn()
    },
    initialPageParam: 0,
    // Two pages of 20 give 40 as the next offset, even if one of those posts has no writer and
    // isn't shown. An empty page ends the list.
    getNextPageParam: (lastPage: PostRecord[], pages: PostRecord[][]) =>
      lastPage.length > 0 ? pages.flat().length : undefined,
    // The next page is counted from all of them.
    select: ({ pages }) => withWriters(pages.flat()),
    staleTime: FRESH_FOR,
  })

/** What a user has posted, newest first. */
export function useInfiniteQueryGetUserTimeline(userId: string, isEnabled = true) {
  const enabled = isEnabled && userId !== ''
  const load = usePagedLoad({ ...userFeedOf(useSignedInId(), userId), enabled })

  // A first post may take the service a moment.
  const isEmpty = load.data?.length === 0
  // An effect event sees the latest `load` without being a dependency. The effect therefore runs
  // when the list turns out empty, and not again while it stays so, which would ask without end.
  const askOnceMore = useEffectEvent(() => void load.refetch())
  useEffect(() => {
    if (enabled && isEmpty) askOnceMore()
  }, [userId, enabled, isEmpty])

  return load
}
