/*
 * Shows the draft of a comment in a text field and sends it. The text and the comment it answers
 * live in the draft store under the user and the post, not in component state: typing, `write` and
 * a vanished target all go through `changeDraft`, and the field shows what comes back. Sending
 * hands over the draft as it was at the press, then looks into the store again to see whether more
 * has been typed. Going back throws the draft away unless a comment is under way.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react'
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native'
import { useCached } from '@/core/query/useCached'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { throwDraftAway } from '@/core/session/drafts'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '@/ui/Loading/Loading'
import { Pressable } from '@/ui/platform/Pressable'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useLeftByBack } from '@/ui/shared/useLeftByBack'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelTextInput } from '@/ui/ZelTextInput/ZelTextInput'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { CommentRecord, PostRecord } from '../api/posts'
import {
  changeCommentDraft,
  commentDraftOf,
  placeOfComment,
  turnTo,
  useCommentDraft,
  type Draft,
  type ReplyTarget,
} from '../queries/commentDraft'
import { mutateCreateComment, useIsCommentUnderWay } from '../queries/comments'
import { commentsOf } from '../queries/post'

export type PostInputHandle = {
  /** Gives the field the keyboard, for an answer to somebody or a comment on the post. */
  write: (target?: ReplyTarget) => void
}

type Props = {
  ref: Ref<PostInputHandle>
  /**
   * Besides its id, the writer of the post is needed: a comment without a target mentions
   * `post.user.id`.
   */
  post: PostRecord
  /** Runs when a comment has its place, or an answer to somebody. */
  onWritten: (target?: ReplyTarget) => void
}

/** Takes comments on a post, and replies. What is typed is drawn here alone, and kept until it is sent. */
export function PostInput({ ref, post, onWritten }: Props) {
  const { colors } = useAppTheme()
  const { me, getName } = useMe()
  const draft = useCommentDraft(post.id)
  // `change` gets the draft that is stored at the moment of the call, not the one of this render,
  // so two changes in a row build on each other.
  const changeDraft = (change: (draft: Draft) => Draft) =>
    changeCommentDraft(signedInId(), post.id, change)
  const field = useRef<TextInput>(null)
  const isSending = useIsCommentUnderWay(post.id)
  const { text, target } = draft

  // A list that hasn't been loaded counts as not gone, while a loaded, empty one counts as gone.
  // Without a target the answer is true as well, since no id equals undefined; it means something
  // only together with `target`.
  const isTargetGone = useCached(
    commentsOf(useSignedInId(), post.id).queryKey,
    (comments?: CommentRecord[]) => comments?.every(({ id }) => id !== target?.id) ?? false,
  )
  // A comment that has been deleted takes no more answers: what was written is for the post then.
  const turnToPost = useEffectEvent(() => changeDraft(current => turnTo(current)))
  useEffect(() => {
    if (target && isTargetGone) turnToPost()
  }, [target, isTargetGone])

  // While a comment is on its way its text has to stay, or a failed sending would leave nothing to
  // send again.
  useLeftByBack(() => {
    if (!isSending) throwDraftAway(placeOfComment(post.id))
  })

  // Without a dependency list the handle is renewed with each render. Calling `write` with no
  // argument turns the draft to the post, and what was already typed stays behind the new mention.
  useImperativeHandle(ref, () => ({
    write(next) {
      field.current?.focus()
      changeDraft(current => turnTo(current, next))
    },
  }))

  const send = async () => {
    // Sent before the request, so attempts that fail are counted too.
    sendEvent('post_detail__comment_write', { is_reply_write: target !== undefined })
    // An answer to comment c1 by user 7 goes out with parent c1 and mention 7; without a target
    // the post and its writer take these places. `draft` goes along so that what was sent can be
    // told from what is typed meanwhile.
    const written = await mutateCreateComment(
      {
        type: target ? 'reply' : 'comment',
        writer: { id: me?.id, name: getName() ?? '', thumbnail: me?.thumbnail },
        postId: post.id,
        parent_id: target?.id ?? post.id,
        content: text,
        mention_user_id: target?.userId ?? post.user.id,
      },
      draft,
    )
    // Without a written comment the keyboard stays up and `onWritten` doesn't run.
    if (!written) return
    // `text` is still that of the press, so the store is asked. A mention chosen meanwhile counts
    // as text, too, and keeps the keyboard.
    if (!commentDraftOf(signedInId(), post.id).text) Keyboard.dismiss()
    onWritten(target)
  }
  return (
    <View style={[styles.bar, { borderTopColor: colors.Gray07 }]}>
      {target && (
        <TagStyleText font="caption1" color="Gray02">
          {getMessage('Timeline.PostDetail.writeComment.replyingTo', {
            name: target.name,
          })}
        </TagStyleText>
      )}
      <View style={styles.row}>
        <ZelThumbnail id={me?.id} uri={me?.thumbnail} style={styles.thumbnail} />
        <ZelTextInput
          ref={field}
          multiline
          placeholder={getMessage('Timeline.PostDetail.writeComment.placeholder')}
          value={text}
          onChangeText={typed => changeDraft(current => ({ ...current, text: typed }))}
          containerStyle={styles.field}
          inputContainerStyle={styles.frame}
          textInputStyle={styles.input}
        />
        {isSending ? (
          <View style={styles.button}>
            <Loading isLoading size={24} />
          </View>
        ) : (
          text !== '' && (
            <Pressable activeOpacity={0.5} onPress={() => void send()} style={styles.button}>
              <Text weight="bold" color="Primary_Shade">
                {getMessage('Timeline.PostDetail.writeComment.sendBtn.title')}
              </Text>
            </Pressable>
          )
        )}
      </View>
    </View>
  )
}

// The button comes with the first letter, for which the line has to stand still.
const BUTTON = 44

/**
 * Past a height of 120 the field stops growing and its text scrolls. The spinner and the button
 * share one style, so swapping them doesn't move the field.
 */
const styles = StyleSheet.create({
  bar: {
    ...phoneWide,
    gap: spacing.spacing_05,
    paddingVertical: spacing.spacing_07,
    paddingHorizontal: spacing.spacing_20,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    minHeight: BUTTON,
  },
  thumbnail: { width: 30, height: 30 },
  field: { flex: 1 },
  frame: { borderWidth: 0 },
  input: { maxHeight: 120 },
  button: { minWidth: BUTTON, minHeight: BUTTON, alignItems: 'center', justifyContent: 'center' },
})
