import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import type { PostRecord } from '../api/posts'
import { PostTitle } from './PostTitle'

const MOST_LINES = 5

/** The posts that were too long once: a row that comes back into view is as high as it was. */
const longPosts = new Set<string>()

/** The title of a post and the beginning of its text. */
export function TimelineContent({ post, onPress }: { post: PostRecord; onPress: () => void }) {
  const { id, title, content } = post
  // A list draws the next post in the place of the last one.
  const [measured, setMeasured] = useState<{ id: string; isLong: boolean }>()
  const isLong = measured?.id === id ? measured.isLong : longPosts.has(id)
  const measure = (lines: number) => {
    const isNowLong = lines >= MOST_LINES
    if (isNowLong === isLong) return
    if (isNowLong) longPosts.add(id)
    else longPosts.delete(id)
    setMeasured({ id, isLong: isNowLong })
  }
  if (!title && !content) return null
  return (
    <View style={styles.content}>
      <PostTitle post={post} onPress={onPress} />
      {content ? (
        <Text
          enableLink
          font="bodyMedium1"
          numberOfLines={MOST_LINES}
          onPress={onPress}
          onTextLayout={({ nativeEvent }) => measure(nativeEvent.lines.length)}
        >
          {content}
        </Text>
      ) : null}
      {isLong && (
        <Text font="bodySmall" color="Gray02" onPress={onPress}>
          {getMessage('Timeline.ListPost.show.more')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ content: { gap: spacing.spacing_05 } })
