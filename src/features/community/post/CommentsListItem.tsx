/*
 * Draws a comment and, below it, either a link with the number of replies or the replies
 * themselves. Which of the two is shown hangs on one piece of state, the id of the unfolded
 * comment. `expand` sets it and is reached in two ways: by the link, and by `CommentRow` just
 * before an answer begins, so that the writer sees what was said before. The replies are rows of
 * the same kind of component and share the comment's callbacks.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatComma } from '@/core/display/numbers'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { CommentRecord } from '../api/posts'
import { useQueryGetReplies } from '../queries/post'
import { CommentRow, type CommentActions } from './CommentRow'

/** A comment on a post, and its replies once somebody wants to see them. */
export function CommentsListItem({
  comment,
  ...actions
}: CommentActions & { comment: CommentRecord }) {
  const { colors } = useAppTheme()
  const { id, comments_count = 0 } = comment
  // A list draws the next comment in the place of the last one.
  const [expandedId, setExpandedId] = useState<string>()
  // Comparing ids folds a reused row without an effect: after c1 was unfolded here, c2 in its
  // place finds c1 in the state and starts folded.
  const isExpanded = expandedId === id
  // The flag is already true for a folded comment that has replies. For one without, it turns true
  // only on unfolding, as when somebody begins the first answer.
  const replies = useQueryGetReplies(id, comments_count > 0 || isExpanded)
  // The loaded list wins over the number in the record: with 3 recorded and 4 loaded, it is 4.
  // Before loading it is 3. An empty loaded list gives 0, which hides both the link and the
  // replies.
  const count = replies.data?.length ?? comments_count

  // Answering in an unfolded comment calls this again, and the early return keeps the event from
  // being logged twice. A load that failed while the comment was folded is tried again here, so
  // the link also works as a retry.
  const expand = () => {
    if (isExpanded) return
    setExpandedId(id)
    if (replies.failure) void replies.refetch()
    sendEvent('post_detail__comment_expand')
  }
  // The two conditions exclude each other, so the link gives way to the replies. An unfolded
  // comment with a count of 0 shows neither. Replies get no `onReply`, since they are visible only
  // when their comment is unfolded already.
  return (
    <View style={[styles.item, { borderBottomColor: colors.Gray07 }]}>
      <CommentRow {...actions} comment={comment} kind="comment" onReply={expand}>
        {count > 0 && !isExpanded && (
          <Pressable activeOpacity={0.5} onPress={expand} style={styles.link}>
            <Text font="caption1" color="Primary_Shade">
              {getMessage('Timeline.Comment.replies', { reply: formatComma(count) })}
            </Text>
          </Pressable>
        )}
      </CommentRow>
      {isExpanded && count > 0 && (
        <Loaded isPart load={replies} placeholder={<Loading isLoading size={24} />}>
          {all =>
            all.map(reply => (
              <View key={reply.id} style={styles.reply}>
                <Divider />
                <CommentRow {...actions} comment={reply} kind="reply" />
              </View>
            ))
          }
        </Loaded>
      )}
    </View>
  )
}

/**
 * The left margin sets replies in from their comment, and the link is kept as wide as its text, so
 * a press beside it does nothing.
 */
const styles = StyleSheet.create({
  item: {
    // Piled-up accents would reach over the comments of others.
    overflow: 'hidden',
    gap: spacing.spacing_10,
    paddingTop: spacing.spacing_10,
    paddingBottom: spacing.spacing_05,
    paddingLeft: spacing.spacing_20,
    paddingRight: spacing.spacing_10,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  link: { alignSelf: 'flex-start', minHeight: 34, justifyContent: 'center' },
  reply: { gap: spacing.spacing_10, marginLeft: 44 },
})
