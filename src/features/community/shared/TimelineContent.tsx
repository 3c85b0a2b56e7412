import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import type { PostRecord } from '../api/posts'
import { PostTitle } from './PostTitle'

const MOST_LINES = 5

/** The title of a post and the beginning of its text. */
export function TimelineContent({ post, onPress }: { post: PostRecord; onPress: () => void }) {
  const { id, title, content } = post
  // A list draws the next post in the place of the last one.
  const [longId, setLongId] = useState<string>()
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
          onTextLayout={({ nativeEvent: { lines } }) =>
            setLongId(lines.length >= MOST_LINES ? id : undefined)
          }
        >
          {content}
        </Text>
      ) : null}
      {longId === id && (
        <Text font="bodySmall" color="Gray02" onPress={onPress}>
          {getMessage('Timeline.ListPost.show.more')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ content: { gap: spacing.spacing_05 } })
