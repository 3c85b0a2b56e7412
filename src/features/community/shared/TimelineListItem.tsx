/*
 * Puts together one row of a list of posts: the writer with age and views, the text, the pictures
 * and the bar of actions. The row owns the navigation and hands it down, so title, text and
 * pictures open the post through the same function. Reporting goes up to the list instead, whose
 * owner gets the id of the post. Following and the tour target depend on which list the row stands
 * in.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { IS_NARROW } from '@/core/config/constants'
import { formatComma } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useRelativeTime } from '@/ui/shared/useRelativeTime'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { PostRecord } from '../api/posts'
import { FollowWriter } from './FollowWriter'
import { propertiesOf, openProfile } from './openProfile'
import { PostFeatures } from './PostFeatures'
import { PostMenu } from './PostMenu'
import { TimelineContent } from './TimelineContent'
import { TimelineImages } from './TimelineImages'

type Props = {
  post: PostRecord
  /** Its place in the list. */
  index: number
  /** Only in the community's feed can writers be followed from their posts. */
  timelineType: 'timeline' | 'userTimeline'
  /**
   * Gets the id of the post, not that of its writer.
   */
  openReportModal: (id: string) => void
}

/** A post in a list, as far as it is read in passing. */
export function TimelineListItem({ post, index, timelineType, openReportModal }: Props) {
  const { colors } = useAppTheme()
  const { id, user, created_at, views, images } = post
  // A hook and not a plain format of the date, so it has to run at each render, whatever the row
  // shows.
  const age = useRelativeTime(created_at)

  const openPost = () => {
    navigate(SCREEN.Post, { id })
    sendEvent('timeline__post_detail', propertiesOf(post))
  }
  // Shared by the thumbnail and the name, which therefore send the same event.
  const openWriter = () =>
    openProfile(user.id, 'timeline__post_writer_item_pressed', propertiesOf(post))
  // Opens the same screen as openPost, but with the field for a comment asked for. It sends no
  // event and checks no user, because PostFeatures does both before it calls this.
  const comment = () => navigate(SCREEN.Post, { id, isVisibleWriteComment: true })

  // A list may reuse a row for another post. The keys by id make the pictures and the menu start
  // afresh then; otherwise the next post could inherit the scroll position of the last one, or its
  // open menu. The test of images ends in null because a bare 0 from length would be drawn as text
  // outside a Text, which React Native refuses. The tour needs a single target, hence the first
  // row of the community's feed.
  return (
    <View style={[styles.item, { borderBottomColor: colors.Gray07 }]}>
      <View style={styles.top}>
        <Pressable aria-label={user.name} activeOpacity={0.5} hitSlop={5} onPress={openWriter}>
          <ZelThumbnail id={user.id} uri={user.thumbnail} style={styles.thumbnail} />
        </Pressable>
        <View style={styles.column}>
          <View style={styles.line}>
            <View style={styles.writer}>
              <Pressable role="link" hitSlop={10} onPress={openWriter} style={styles.name}>
                <Text weight="bold" numberOfLines={1}>
                  {user.name}
                </Text>
              </Pressable>
              <Text
                font="caption1"
                color="Gray02"
                numberOfLines={1}
                adjustsFontSizeToFit={IS_NARROW}
                onPress={openPost}
              >
                {age}{' '}
                {getMessage('Timeline.ListPost.status.only.view', { view: formatComma(views) })}
              </Text>
            </View>
            {timelineType === 'timeline' && <FollowWriter post={post} />}
          </View>
          <TimelineContent post={post} onPress={openPost} />
          {images?.length ? <TimelineImages key={id} images={images} onPress={openPost} /> : null}
        </View>
      </View>
      <View style={styles.bottom}>
        <PostFeatures
          post={post}
          onComment={comment}
          isTourTarget={index === 0 && timelineType === 'timeline'}
        />
        <PostMenu key={id} post={post} onReport={openReportModal} />
      </View>
    </View>
  )
}

/**
 * The writer takes what room the follow button leaves, and flex-start keeps the pressable name as
 * wide as its text. The maximum of 100% makes a long name end in dots instead of running under the
 * button.
 */
const styles = StyleSheet.create({
  // Piled-up accents would reach over the posts of others.
  item: { paddingTop: spacing.spacing_15, borderBottomWidth: 1, overflow: 'hidden' },
  top: {
    flexDirection: 'row',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  thumbnail: { width: 30, height: 30 },
  column: { flex: 1, gap: spacing.spacing_10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  writer: { flex: 1, alignItems: 'flex-start' },
  name: { maxWidth: '100%' },
  bottom: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.spacing_10 },
})
