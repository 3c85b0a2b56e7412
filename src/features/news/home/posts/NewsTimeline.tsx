import { StyleSheet, View } from 'react-native'
import { formatDate, isSameDay } from '@/core/display/dates'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import type { HubPostRecord } from '../../api/hubPosts'
import { useCacheGetLivePost, useCacheGetTrendingPost } from '../../queries/hubPosts'
import type { ListRef } from '../scrollableList'
import { TimelinePostItem } from './TimelinePostItem'
import { TimelinePostItemHolder } from './TimelinePostItemHolder'

type Props = { listRef: ListRef }

export const NewsBreakingContainer = ({ listRef }: Props) => (
  <NewsTimeline listRef={listRef} posts={useCacheGetTrendingPost()} />
)

export const NewsOtherContainer = ({ listRef }: Props) => (
  <NewsTimeline listRef={listRef} posts={useCacheGetLivePost()} />
)

/** Whether a day begins with a post. Nobody knows of one beside a post without a time. */
export const beginsDay = (post: HubPostRecord, before?: HubPostRecord) =>
  Boolean(post.priority && before?.priority) &&
  !isSameDay(new Date(post.priority! * 1000), new Date(before!.priority! * 1000))

type TimelineProps = Props & { posts: ReturnType<typeof useCacheGetTrendingPost> }

/** Posts by the time of day, with a label wherever another day begins. */
const NewsTimeline = ({ listRef, posts }: TimelineProps) => (
  <PageList
    ref={listRef}
    load={posts}
    renderItem={({ item, index }) => (
      <TimelinePostItem post={item} showDate={beginsDay(item, posts.data?.[index - 1])} />
    )}
    placeholder={<TimelinePostItemHolder />}
    placeholderHeight={95}
    header={posts.loadedAt && <UpdatedAt time={posts.loadedAt} />}
    contentContainerStyle={phoneWide}
  />
)

function UpdatedAt({ time }: { time: Date }) {
  const { colors } = useAppTheme()
  const date = formatDate(time, getMessage('Lounge.Lounge.liveTimeline.desc.date.format'))
  return (
    <View style={styles.updated}>
      <Icon name="arrows-clockwise" size={12} color={colors.Gray03} />
      <Text font="caption1" color="Gray03">
        {getMessage('Lounge.Lounge.liveTimeline.desc', { date })}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  updated: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_10,
  },
})
