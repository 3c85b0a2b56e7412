/*
 * Sends new comments, deletions and likes through `sendOnce`, and afterwards brings the query
 * cache into line with what was done. A mutation passes in the `call` itself, a `look` that reads
 * the list from the service to see whether the wish has already come true, and an `apply` that
 * patches the cached rows. Creating and deleting also move a count: that of the post for a
 * comment, that of the parent comment for a reply. The ids in `written` outlive a single creation,
 * so that a later one with the same words can tell its own row from an earlier one.
 */
import { infoAlert } from '@/core/feedback/infoAlert'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { filledOnly, tellOfFailure } from '@/core/http/results'
import { isMadeSince } from '@/core/http/serviceTime'
import { changeRow, patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { askOnce, reload } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import { noteSending } from '@/core/session/drafts'
import { isDoubtful, sendOnce, useIsAnyUnderWay } from '@/core/session/sendOnce'
import { knownBefore, unlessMade } from '@/core/session/unlessMade'
import { getMessage } from '@/i18n/getMessage'
import {
  apiCreateComment,
  apiDeleteComment,
  type CommentRecord,
  type NewComment,
} from '../api/posts'
import { aboutText } from './aboutText'
import { changePost } from './changePost'
import {
  changeCommentDraft,
  placeOfComment,
  withoutFound,
  withoutSent,
  type Draft,
} from './commentDraft'
import { goneIsDone, isPostGone, isRefusedAsGone } from './gone'
import { tellOfPost, turnHeart, withHeart } from './likes'
import { commentsOf, postOf, reloadReplies, repliesOf } from './post'

/** Under a post, or under a comment. */
export type CommentKind = 'comment' | 'reply'

/**
 * `parentId` is the id of the post for a comment, and the id of the comment above for a reply.
 */
const listOf = (kind: CommentKind, userId: string, parentId: string) =>
  kind === 'comment' ? commentsOf(userId, parentId) : repliesOf(userId, parentId)

const readList = async (...list: Parameters<typeof listOf>) =>
  (await askOnce(listOf(...list))) ?? []

/**
 * A list that isn't in the cache stays absent: `change` runs on existing rows alone, so no list is
 * made up that would hold just the new row.
 */
const changeList = (
  kind: CommentKind,
  userId: string,
  parentId: string,
  change: (rows: CommentRecord[]) => CommentRecord[],
) => patch<CommentRecord[]>(listOf(kind, userId, parentId).queryKey, rows => rows && change(rows))

/** Sets the count of what was written below a post or a comment, in every copy alike. */
function countComments(
  kind: CommentKind,
  userId: string,
  { postId, parentId }: { postId: string; parentId: string },
  by: 1 | -1,
) {
  // A missing count is taken as 0, and the result never falls below it: 4 with -1 gives 3, while 0
  // or nothing with -1 gives 0.
  const countFrom = (before = 0) => Math.max(0, before + by)
  if (kind === 'comment') {
    // The number is worked out once and then set, not added to in each copy. If the post's detail
    // says 4 and a list still says 3, both show 5 after one more comment.
    const post = queryClient.getQueryData(postOf(userId, postId).queryKey)
    const comments_count = countFrom(post?.comments_count)
    return changePost(postId, copy => ({ ...copy, comments_count }))
  }
  // Replies are counted on the row of their parent, which stands in the post's list of comments.
  // The post's own count isn't touched here.
  const comments = queryClient.getQueryData(commentsOf(userId, postId).queryKey)
  const comments_count = countFrom(comments?.find(({ id }) => id === parentId)?.comments_count)
  changeList(
    'comment',
    userId,
    postId,
    changeRow(parentId, row => ({ ...row, comments_count })),
  )
}

/** Says that a comment is there no more, and shows what is left. Perhaps the whole post has gone with it. */
async function tellOfGone(postId: string, content?: string) {
  const text = getMessage('Timeline.Comment.gone')
  infoAlert('comment_gone', textAbout(text, aboutText(content).name))
  void reloadReplies()
  const comments = askOnce(commentsOf(signedInId(), postId))
  // `isPostGone` raises whenever the load fails for another reason. That is caught as false, so a
  // lost connection doesn't take the post out of the lists.
  if (await isPostGone(comments).catch(() => false)) changePost(postId, () => undefined)
}

/**
 * `postId` is needed beside `parent_id`: a reply has a comment as its parent, but its draft, its
 * sending and the counted row are found by the post.
 */
export type CommentWriteRequest = NewComment & {
  type: CommentKind
  writer: CommentRecord['user']
  postId: string
}

/**
 * The common start of the names of all writing under one post: `comment on 7 under 7` and, for a
 * reply, `comment on 7 under 31`. The space at the end keeps the start for post 7 from fitting
 * post 71 too.
 */
const writingOn = (postId: string) => `comment on ${postId} `
export const useIsCommentUnderWay = (postId: string) => useIsAnyUnderWay(writingOn(postId))

/** The comments that were written here, by their ids: the same words may be written twice. */
const written = new Set<string>()

/** Writes a comment or a reply. One whose end nobody knows is looked for before it is sent again. */
export function mutateCreateComment(request: CommentWriteRequest, draft: Draft) {
  const { type, writer, postId, parent_id: parentId, content } = request
  const what = `${writingOn(postId)}under ${parentId}`
  // Read before anything is sent, so that the list can't yet hold the row that this press is about
  // to make.
  const shown = queryClient.getQueryData(listOf(type, signedInId(), parentId).queryKey)
  const sentAt = noteSending(placeOfComment(postId), what)
  const known = knownBefore(what, shown)
  // A row counts as this press's own if it wasn't recorded in `written` and is missing from the
  // rows known before. Where no such rows are known, its time must not lie before the sending.
  const isNew = (row: CommentRecord) =>
    !written.has(row.id) &&
    (known ? known.every(({ id }) => id !== row.id) : isMadeSince(sentAt, row))
  // Takes the last row with the same writer and exactly the same words, and wraps it like an
  // answer of the service, because `apply` reads `comment` from either.
  const find = async (userId: string) => {
    const comment = (await readList(type, userId, parentId)).findLast(
      row => row.user_id === userId && row.content === content && isNew(row),
    )
    return comment && { comment }
  }
  return sendOnce({
    what,
    about: aboutText(content),
    call: () => unlessMade(what, find, () => filledOnly(apiCreateComment(request))),
    look: find,
    tell(failure, about) {
      // A comment that is refused as gone has lost its post, which `tellOfPost` handles. A reply
      // may have lost just its parent comment, so the message quotes that one's text from the
      // cache.
      if (type === 'comment' || !isRefusedAsGone(failure)) return tellOfPost(postId)(failure, about)
      const comments = queryClient.getQueryData(commentsOf(signedInId(), postId).queryKey)
      void tellOfGone(postId, comments?.find(({ id }) => id === parentId)?.content)
    },
    apply(userId, { comment }) {
      // Whoever has heard of a silence goes on with the whole text, and not behind it.
      const withoutIt = isDoubtful(what) ? withoutFound : withoutSent
      changeCommentDraft(userId, postId, current => withoutIt(current, draft))
      if (comment) {
        written.add(comment.id)
        const shown = { ...comment, user: writer.name ? writer : comment.user }
        // The list may have been read again meanwhile and hold the row already; adding it once
        // more would show it twice.
        changeList(type, userId, parentId, rows =>
          rows.some(({ id }) => id === comment.id) ? rows : [...rows, shown],
        )
      }
      countComments(type, userId, { postId, parentId }, 1)
      void reload(postOf(userId, postId))
    },
  })
}

type Place = { kind: CommentKind; postId: string }

/** Deletes a comment or a reply of the user. */
export const mutateDeleteComment = (
  { id, parent_id: parentId, content }: CommentRecord,
  { kind, postId }: Place,
) =>
  sendOnce({
    what: `delete comment ${id}`,
    about: aboutText(content),
    // A comment that somebody else has deleted first counts as deleted, so `apply` still takes
    // away the row and lowers the count.
    call: () => goneIsDone(apiDeleteComment(id)),
    // An empty list also means that the comment is gone, since `every` is true for no rows.
    look: async userId => (await readList(kind, userId, parentId)).every(row => row.id !== id),
    apply(userId) {
      changeList(
        kind,
        userId,
        parentId,
        changeRow<CommentRecord>(id, () => undefined),
      )
      countComments(kind, userId, { postId, parentId }, -1)
    },
  })

/** Likes a comment or a reply, or takes the like back, as its heart says. */
export function mutateLikeComment(comment: CommentRecord, { kind, postId }: Place) {
  const { id, parent_id: parentId, content } = comment
  // The state that is wanted, opposite to the one on screen. A missing `is_liked` counts as not
  // liked, so the press asks for a like.
  const isLiked = !comment.is_liked
  return sendOnce({
    ...turnHeart(comment),
    about: aboutText(content),
    look: async userId =>
      (await readList(kind, userId, parentId)).some(
        row => row.id === id && Boolean(row.is_liked) === isLiked,
      ),
    tell(failure, about) {
      if (isRefusedAsGone(failure)) void tellOfGone(postId, content)
      else tellOfFailure(failure, about)
    },
    // `withHeart` leaves a row alone that already has the wanted heart: 5 likes become 6, but a
    // row that was reloaded with 6 stays at 6.
    apply: userId => changeList(kind, userId, parentId, changeRow(id, withHeart(isLiked))),
  })
}
