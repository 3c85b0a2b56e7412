import { View } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { FeedType } from '@/core/state/feedType'
import type { PostRecord } from '../api/posts'
import { CommunityHeaderPostItem } from './CommunityHeaderPostItem'
import { TimelineDailyReport } from './TimelineDailyReport'
import { TimelinePostFilter } from './TimelinePostFilter'

type Props = {
  feedType: FeedType
  featured: Load<PostRecord[]>
  isOnlyMyPosts: boolean
  setIsOnlyMyPosts: (isOnlyMyPosts: boolean) => void
}

/** Stands above the posts: which ones are shown, and those that the service puts first. */
export function CommunityHeader({ featured, ...filter }: Props) {
  const showsAll = filter.feedType === FeedType.All && !filter.isOnlyMyPosts
  return (
    <View>
      <TimelinePostFilter
        {...filter}
        showsAll={showsAll}
        isFeatureLoading={!featured.data && !featured.failure}
      />
      {showsAll &&
        featured.data?.map(post => <CommunityHeaderPostItem key={post.id} post={post} />)}
      <TimelineDailyReport />
    </View>
  )
}
