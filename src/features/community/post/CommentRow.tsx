/*
 * Draws one comment or reply with its writer, text, age, like and reply buttons and, for signed-in
 * users, a menu. `kind` picks the picture's size, the names of events and alerts, and the id that
 * an answer is filed under. Likes and deletions go straight to the mutations, while answers and
 * reports go up through callbacks, because the post's screen owns the input field and the report
 * sheet. The row stores nothing: the heart and the count follow the record it is given.
 */
import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { IS_NARROW } from '@/core/config/constants'
import { formatComma } from '@/core/display/numbers'
import { Alert } from '@/core/feedback/Alert'
import { navigate } from '@/core/navigation/navigation'
import { signedInId, useUserKey } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useRelativeTime } from '@/ui/shared/useRelativeTime'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { CommentRecord } from '../api/posts'
import type { ReplyTarget } from '../queries/commentDraft'
import { mutateDeleteComment, mutateLikeComment, type CommentKind } from '../queries/comments'
import { MoreMenu } from '../shared/MoreMenu'
import { openProfile } from '../shared/openProfile'

/** What the post's screen does for its comments. */
export type CommentActions = {
  postId: string
  /**
   * The target's id is that of a comment directly below the post, even when a reply is answered.
   * `PostContainer` looks for it among those comments to scroll to the right place.
   */
  onComment: (target: ReplyTarget) => void
  /**
   * Takes the id of a comment or of a reply; the screen reports both as content.
   */
  onReport: (id: string) => void
}

type Props = CommentActions & {
  comment: CommentRecord
  kind: CommentKind
  /** Runs before the reply begins. */
  onReply?: () => void
  /** Stands below the comment's own line. */
  children?: ReactNode
}

/**
 * The three tables are indexed by `kind`, so a further kind needs an entry in each.
 */
const SIZES = { comment: 34, reply: 28 }
/**
 * Only the beginning of an event's name. A guest who presses the writer of a reply logs
 * `post_detail_reply__comment_writer_pressed_non_login`.
 */
const EVENTS = { comment: 'post_detail', reply: 'post_detail_reply' }
const DELETE_ALERTS = {
  comment: 'timeline_comment_delete',
  reply: 'timeline_comment_reply_delete',
}

/** What somebody has written below a post, with all that can be done about it. */
export function CommentRow({
  comment,
  kind,
  postId,
  onComment,
  onReport,
  onReply,
  children,
}: Props) {
  const { colors } = useAppTheme()
  // The hook draws the row anew when the session changes. The handlers ask `signedInId()` instead,
  // which answers for the moment of the press.
  const { isLogin } = useUserKey()
  const { id, parent_id, user_id, user, content, created_at, is_liked = false } = comment
  // `??` also covers null, while the default for `is_liked` above applies only to undefined.
  const count = comment.likes_count ?? 0
  const age = useRelativeTime(created_at)

  const openWriter = () => {
    const event = `${EVENTS[kind]}__comment_writer_pressed`
    if (signedInId()) return openProfile(user_id, event)
    sendEvent(`${event}_non_login`)
    navigate(SCREEN.Login)
  }
  // `is_like` is the state that the press leads to: a comment not liked yet logs true. The event
  // goes out before the sign-in check, so it counts presses by guests too. Likes of replies aren't
  // logged here. The mutation gets the comment as it was before the press.
  const like = () => {
    if (kind === 'comment')
      sendEvent('post_detail__comment_like', {
        user_id,
        is_like: !is_liked,
        comment_id: id,
        text: content,
      })
    if (signedInId()) void mutateLikeComment(comment, { kind, postId })
    else navigate(SCREEN.Login)
  }
  // A guest leaves before anything opens. Otherwise `onReply` runs first and unfolds the replies,
  // and then the field is opened. Replies are only one level deep: answering comment c1 gives the
  // id c1, and answering its reply r7 gives r7's `parent_id`, again c1. The name and `userId`
  // remain those of whoever is being answered.
  const reply = () => {
    if (!signedInId()) return navigate(SCREEN.Login)
    onReply?.()
    onComment({ name: user.name, id: kind === 'comment' ? id : parent_id, userId: user_id })
  }
  const size = SIZES[kind]
  // The key on the menu mounts a new one when the list reuses this row for another comment, so no
  // state of the last one's menu carries over. Without a menu, the column gets a margin in its
  // place.
  return (
    <View style={styles.row}>
      <Pressable aria-label={user.name} activeOpacity={0.5} hitSlop={5} onPress={openWriter}>
        <ZelThumbnail id={user_id} uri={user.thumbnail} style={{ width: size, height: size }} />
      </Pressable>
      <View style={[styles.column, !isLogin && styles.withoutMenu]}>
        <Text weight="bold" numberOfLines={1} onPress={openWriter} style={styles.name}>
          {user.name}
        </Text>
        <CommentText comment={comment} />
        <View style={styles.line}>
          <Text font="caption1" color="Gray02">
            {age}
          </Text>
          <Pressable
            activeOpacity={0.5}
            aria-pressed={is_liked}
            onPress={like}
            style={styles.button}
          >
            <Icon
              name="heart"
              size={14}
              filled={is_liked}
              color={is_liked ? colors.Red : colors.Gray02}
            />
            <Text font="caption1" color="Gray02">
              {getMessage('Timeline.Comment.like', { like: formatComma(count) })}
            </Text>
          </Pressable>
          <Pressable activeOpacity={0.5} onPress={reply} style={styles.button}>
            <Text font="caption1" color="Gray02">
              {getMessage('Timeline.Comment.comment')}
            </Text>
          </Pressable>
        </View>
        {children}
      </View>
      {isLogin && (
        <CommentMenu key={id} comment={comment} kind={kind} postId={postId} onReport={onReport} />
      )}
    </View>
  )
}

/** Only the exact name is a mention, and every other text is plain. */
function CommentText({ comment }: { comment: CommentRecord }) {
  const { content, mentioned_username: name, mention_user_id: userId } = comment
  // A mention needs both the name to find in the text and the id to open. If either is missing,
  // the text is shown as it is.
  if (!name || !userId) return <Text>{content}</Text>
  const mention = `@${name}`
  const open = () => {
    if (signedInId()) openProfile(userId, 'post_detail_reply__reply_pressed')
    else navigate(SCREEN.Login)
  }
  return (
    <Text>
      {content.split(mention).map((part, at) => (
        <Fragment key={at}>
          {at > 0 && (
            <Text weight="bold" onPress={open}>
              {mention}
            </Text>
          )}
          {part}
        </Fragment>
      ))}
    </Text>
  )
}

/**
 * Offers a single action: deletion for the user's own text, a report for that of others. It is
 * rendered only for signed-in users, so its handlers have no sign-in check.
 */
function CommentMenu({
  comment,
  kind,
  postId,
  onReport,
}: Pick<Props, 'comment' | 'kind' | 'postId' | 'onReport'>) {
  const { colors } = useAppTheme()
  const { isMe } = useUserKey()
  const { id, user_id, content } = comment
  // Builds names such as `post_detail__comment_delete`. Replies pass through without an event.
  const log = (action: 'delete' | 'report') => {
    if (kind === 'comment')
      sendEvent(`post_detail__comment_${action}`, { comment_id: id, text: content })
  }
  // The event tells that deletion was asked for, not that it happened, since it goes out before
  // the alert. The mutation starts only once the alert is confirmed.
  const askToDelete = () => {
    log('delete')
    Alert.show({
      pageName: DELETE_ALERTS[kind],
      type: 'optional',
      title: getMessage('Timeline.Comment.menu.delete.alert.title'),
      message: getMessage('Timeline.Comment.menu.delete.alert.desc'),
      optionalButton: {
        confirmText: getMessage('Timeline.Comment.menu.delete.alert.delete'),
        confirmTextStyle: { color: colors.Red },
        onPress: () => void mutateDeleteComment(comment, { kind, postId }),
      },
    })
  }
  const report = () => {
    log('report')
    onReport(id)
  }
  return (
    <MoreMenu
      actions={[
        isMe(user_id)
          ? {
              id: 'delete',
              title: getMessage('Timeline.Comment.menu.delete'),
              isDestructive: true,
              run: askToDelete,
            }
          : { id: 'report', title: getMessage('Timeline.Comment.menu.report'), run: report },
      ]}
    />
  )
}

/**
 * `alignSelf` on the name keeps its pressable area as wide as the text; stretched, the empty space
 * beside it would open the profile as well. The line may wrap, so its buttons move down when the
 * width runs short.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  column: { flex: 1, gap: spacing.spacing_03, marginLeft: spacing.spacing_10 },
  withoutMenu: { marginRight: spacing.spacing_10 },
  name: { alignSelf: 'flex-start' },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: IS_NARROW ? spacing.spacing_10 : spacing.spacing_15,
  },
  button: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
  },
})
