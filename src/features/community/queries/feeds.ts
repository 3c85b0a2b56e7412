import { infiniteQueryOptions, queryOptions, type QueryKey } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { dataOr } from '@/core/http/results'
import { queryCache } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { useLoad, usePagedLoad } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { ofViewer } from '@/core/session/userQuery'
import { FeedType } from '@/core/state/feedType'
import { usePreferences } from '@/core/storage/usePreferences'
import { apiGetFeeds, type FeedCursor, type FeedPageRecord } from '../api/posts'
import { expirePosts } from './post'
import { withWriters } from './withWriters'

/** For the lists of posts, which grow by themselves. */
export const FRESH_FOR = 10 * MINUTE

async function loadPage(...feed: Parameters<typeof apiGetFeeds>): Promise<FeedPageRecord> {
  const { data, next } = await dataOr<FeedPageRecord>(apiGetFeeds(...feed), {})
  return { data: withWriters(data), next }
}

export const feedOf = (viewerId: string, feedType: FeedType, channelCode: string) =>
  infiniteQueryOptions({
    queryKey: QueryCacheKeys.timeline.getFeeds(feedType, channelCode, viewerId),
    queryFn({ pageParam }) {
      if (pageParam === '') expirePosts()
      return ofViewer(viewerId, () => loadPage(feedType, channelCode, pageParam)).queryFn()
    },
    initialPageParam: '' as FeedCursor,
    getNextPageParam: ({ next }) => next || undefined,
    select: ({ pages }) => pages.flatMap(({ data }) => data ?? []),
    staleTime: FRESH_FOR,
    gcTime: 11 * MINUTE,
  })

export const isFeedOld = (queryKey: QueryKey) =>
  queryCache.find({ queryKey })?.isStaleByTime(FRESH_FOR) ?? false

/** What is written in the channel that the user has chosen, by all or by those they follow. */
export function useInfiniteQueryGetFeeds(feedType: FeedType) {
  const { channel } = usePreferences().Channel
  return usePagedLoad(feedOf(useSignedInId(), feedType, channel.code))
}

const featuredOf = (viewerId: string, channelCode: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.timeline.getFeaturedPosts(channelCode, viewerId),
    ...ofViewer(viewerId, async () => (await loadPage(FeedType.Featured, channelCode)).data ?? []),
  })

/** The few posts of a channel that stand above all others. */
export const useQueryGetFeaturedPosts = (channelCode: string) =>
  useLoad(featuredOf(useSignedInId(), channelCode))

/** Has a channel's lists loaded anew by whoever shows them next. */
export function expireChannel(channelCode: string) {
  const viewerId = signedInId()
  const lists = [
    feedOf(viewerId, FeedType.All, channelCode),
    feedOf(viewerId, FeedType.Subscribed, channelCode),
    featuredOf(viewerId, channelCode),
  ]
  // A page that is on its way still comes.
  for (const { queryKey } of lists)
    void queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false })
}
