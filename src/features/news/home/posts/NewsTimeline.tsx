import { formatDate } from '@/core/display/dates'
import { getMessage } from '@/i18n/getMessage'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useCacheGetLivePost, useCacheGetTrendingPost } from '../../queries/hubPosts'
import type { ListRef } from '../../shared/scrollableList'
import { beginsDay } from './beginsDay'
import { TimelineNote } from './TimelineNote'
import { TimelinePostItem } from './TimelinePostItem'
import { TimelinePostItemHolder } from './TimelinePostItemHolder'

type Props = { listRef: ListRef }

export const NewsBreakingContainer = ({ listRef }: Props) => (
  <NewsTimeline listRef={listRef} posts={useCacheGetTrendingPost()} />
)

export const NewsOtherContainer = ({ listRef }: Props) => (
  <NewsTimeline listRef={listRef} posts={useCacheGetLivePost()} />
)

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
  const date = formatDate(time, getMessage('Lounge.Lounge.liveTimeline.desc.date.format'))
  return (
    <TimelineNote
      icon="arrows-clockwise"
      text={getMessage('Lounge.Lounge.liveTimeline.desc', { date })}
    />
  )
}
