import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import type { ScreenProps } from '@/app/routes'
import { leaveStack } from '@/core/navigation/leaveStack'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { blockedUsers } from '@/features/people/queries/blockUser'
import { Loaded } from '@/ui/Loaded/Loaded'
import { PageList } from '@/ui/PageList/PageList'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useClosedByRefusal } from '@/ui/shared/useClosedByRefusal'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { ZelKeyboardAvoidingView } from '@/ui/ZelKeyboardAvoidingView/ZelKeyboardAvoidingView'
import { ToastsAbove } from '@/ui/ZelToast/ToastsAbove'
import type { CommentRecord, PostRecord } from '../api/posts'
import { changePost } from '../queries/changePost'
import type { ReplyTarget } from '../queries/commentDraft'
import { isRefusedAsGone } from '../queries/gone'
import {
  deletedPosts,
  forgetPost,
  reloadReplies,
  useQueryGetComments,
  useQueryGetPostDetail,
} from '../queries/post'
import { forgetWrittenOn } from '../queries/postChanges'
import { ReportModal, ReportType, type Reported } from '../shared/ReportModal'
import { CommentsListItem } from './CommentsListItem'
import { CommentPlaceholder, PostPlaceholder } from './placeholders'
import { PostContentHeader } from './PostContentHeader'
import { PostInput, type PostInputHandle } from './PostInput'

type Props = ScreenProps<'Post'>

/** One post in full, with its comments. */
export function PostContainer({ navigation, route }: Props) {
  const { id = '' } = route.params ?? {}
  const { load, refused } = useQueryGetPostDetail(id)
  // They come beside the post, not after it.
  useQueryGetComments(id)
  useLogEnterPage('Post detail')
  useClosedByRefusal(navigation, refused, () => {
    // Somebody else may have deleted it, and nobody should find it again.
    if (isRefusedAsGone(refused)) {
      changePost(id, () => undefined)
      forgetWrittenOn(signedInId(), id)
    }
    forgetPost(id)
  })

  // Also in another tab: later the screen would tell whoever has deleted the post that it is gone.
  useEffect(
    () => deletedPosts.listen(deleted => deleted === id && leaveStack(navigation)),
    [id, navigation],
  )

  return (
    <Loaded load={load} placeholder={<PostPlaceholder />}>
      {post => (
        <PostWithComments
          key={id}
          post={post}
          reloadPost={load.refetch}
          opening={route.params}
          navigation={navigation}
        />
      )}
    </Loaded>
  )
}

const FOCUS_AFTER = 600
const SCROLL_AFTER = 100

type PageProps = Pick<Props, 'navigation'> & {
  post: PostRecord
  reloadPost: () => unknown
  /** What the screen was opened with last. */
  opening: Props['route']['params']
}

/** The list's own `scrollToEnd` raises once the screen isn't in view any more, which ends the app. */
async function scrollToEnd(list: RefObject<FlashListRef<CommentRecord> | null>) {
  const last = (list.current?.props.data?.length ?? 0) - 1
  if (last >= 0) await list.current?.scrollToIndex({ index: last, animated: true })
  list.current?.getNativeScrollRef()?.scrollToEnd({ animated: true })
}

function PostWithComments({ post, reloadPost, opening, navigation }: PageProps) {
  const { id } = post
  const writerId = post.user.id
  const viewerId = useSignedInId()
  const comments = useQueryGetComments(id)
  const list = useRef<FlashListRef<CommentRecord>>(null)
  const input = useRef<PostInputHandle>(null)
  const report = useBottomSheetModal<Reported>()

  // Also from the writer's profile, above this screen: nobody should find the post there again.
  useEffect(
    () => blockedUsers.listen(blocked => blocked === writerId && leaveStack(navigation)),
    [writerId, navigation],
  )

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const soon = (scroll: () => unknown) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(scroll, SCROLL_AFTER)
  }
  const showEnd = () => soon(() => scrollToEnd(list))
  /** A new comment stands below all others, a reply below the others of its comment. */
  const showWritten = (answered?: ReplyTarget) => {
    const index = comments.data?.findIndex(comment => comment.id === answered?.id) ?? -1
    if (index < 0) showEnd()
    else soon(() => list.current?.scrollToIndex({ index, viewPosition: 1, animated: true }))
  }
  const writeComment = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      input.current?.write()
      showEnd()
    }, FOCUS_AFTER)
  }
  // Whoever came here to comment finds the field open.
  const begin = useEffectEvent(() => {
    if (opening?.isVisibleWriteComment === true && signedInId()) writeComment()
  })
  useEffect(() => begin(), [opening])

  const answer = (target: ReplyTarget) => {
    input.current?.write(target)
    sendEvent('post_detail__comment_reply')
  }
  const reportContent = (contentId: string) =>
    report.open({ type: ReportType.Content, id: contentId })
  const reportPost = () => {
    sendEvent('timeline__report', { id })
    reportContent(id)
  }
  const refresh = async () => {
    void reloadReplies()
    await reloadPost()
    await comments.refetch()
  }
  // A notification leads back to a screen that is open already, and is about what isn't there yet.
  useEffectAfterMount(() => void refresh(), [opening])

  return (
    <ZelKeyboardAvoidingView>
      <PageList
        ref={list}
        load={{ ...comments, refetch: refresh }}
        placeholder={<CommentPlaceholder />}
        placeholderHeight={80}
        contentContainerStyle={phoneWide}
        header={<PostContentHeader post={post} onComment={writeComment} onReport={reportPost} />}
        renderItem={({ item }) => (
          <CommentsListItem
            comment={item}
            postId={id}
            onComment={answer}
            onReport={reportContent}
          />
        )}
      />
      {viewerId !== '' && (
        <ToastsAbove>
          <PostInput ref={input} post={post} onWritten={showWritten} />
        </ToastsAbove>
      )}
      <ReportModal sheet={report} />
    </ZelKeyboardAvoidingView>
  )
}
