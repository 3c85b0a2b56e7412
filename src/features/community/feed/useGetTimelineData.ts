import type { InfiniteData } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useCached } from '@/core/query/useCached'
import type { PagedLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import type { FeedType } from '@/core/state/feedType'
import { usePreferences } from '@/core/storage/usePreferences'
import { reloadLatestReport } from '@/features/notifications/queries/dailyReport'
import { useBlockUser } from '@/features/people/queries/blockUser'
import { useFollowingUser } from '@/features/people/queries/followingUser'
import type { FeedPageRecord, PostRecord } from '../api/posts'
import {
  feedOf,
  isFeedOld,
  useInfiniteQueryGetFeeds,
  useQueryGetFeaturedPosts,
} from '../queries/feeds'
import { useInfiniteQueryGetUserTimeline, userFeedOf } from '../queries/userTimeline'

/** What the community's tab shows: a feed without the writers that the user has blocked, or their own posts. */
export function useGetTimelineData(feedType: FeedType, isOnlyMyPosts: boolean) {
  const userId = useSignedInId()
  const { channel } = usePreferences().Channel
  const featured = useQueryGetFeaturedPosts(channel.code)
  const mine = useInfiniteQueryGetUserTimeline(userId, isOnlyMyPosts)
  const feed = useFeedWithoutBlocked(userId, feedType, channel.code)
  const { refetch: refetchFollowing } = useFollowingUser()

  const refresh = () => {
    if (isOnlyMyPosts) {
      void reloadLatestReport()
      return mine.refetch()
    }
    void featured.refetch()
    // It is asked for until it is there, so nobody waits for it.
    if (userId) void refetchFollowing()
    return feed.refetch()
  }
  /** For whoever comes back to the feed after a while. */
  const reloadIfOld = () => {
    const shown = isOnlyMyPosts
      ? userFeedOf(userId, userId)
      : feedOf(userId, feedType, channel.code)
    if (isFeedOld(shown.queryKey)) void refresh()
  }
  const shown: PagedLoad<PostRecord> = isOnlyMyPosts ? mine : feed
  return { posts: { ...shown, refetch: refresh }, featured, reloadIfOld }
}

function useFeedWithoutBlocked(
  userId: string,
  feedType: FeedType,
  channelCode: string,
): PagedLoad<PostRecord> {
  const feed = useInfiniteQueryGetFeeds(feedType)
  const { isBlockUser } = useBlockUser()
  const isSeen = ({ user }: PostRecord) => !isBlockUser(user.id)

  // Such a page adds no row, and a list that stays as it is doesn't tell its end again.
  const lastPage = useCached(
    feedOf(userId, feedType, channelCode).queryKey,
    (pages?: InfiniteData<FeedPageRecord>) => pages?.pages.at(-1),
  )
  const isLastPageUnseen = lastPage !== undefined && !lastPage.data?.some(isSeen)
  const loadNextPage = useEffectEvent(() => feed.loadNextPage())
  useEffect(() => {
    if (isLastPageUnseen) loadNextPage()
  }, [lastPage, isLastPageUnseen])

  const posts = feed.data?.filter(isSeen)
  const { isLoadingMore, nextPageFailure: failure } = feed
  // As long as only such pages have come, the first post is still awaited.
  return posts?.length === 0 && (isLoadingMore || failure)
    ? { ...feed, data: undefined, failure, refetch: feed.loadNextPage }
    : { ...feed, data: posts }
}
