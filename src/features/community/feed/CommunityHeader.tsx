import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { View, type LayoutChangeEvent } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { FeedType } from '@/core/state/feedType'
import { breakTouches, SHORT_PAUSE } from '@/ui/platform/TouchBreak'
import { useShortWait } from '@/ui/shared/useShortWait'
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
  const isFeatureLoading = !featured.data && !featured.failure
  const isWaiting = useShortWait(isFeatureLoading)
  const { isFocused } = useNavigation()
  const height = useRef(0)

  /** What comes late pushes the posts down, perhaps under a finger. Whoever scrolls can go on soon. */
  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (height.current && layout.height > height.current && isFocused()) breakTouches(SHORT_PAUSE)
    height.current = layout.height
  }
  return (
    <View onLayout={follow}>
      <TimelinePostFilter {...filter} showsAll={showsAll} isFeatureLoading={isFeatureLoading} />
      {showsAll &&
        featured.data?.map(post => <CommunityHeaderPostItem key={post.id} post={post} />)}
      {!isWaiting && <TimelineDailyReport />}
    </View>
  )
}
