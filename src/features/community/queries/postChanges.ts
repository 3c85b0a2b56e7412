import { draftAt, forgetDraft, keepDraft } from '@/core/session/drafts'
import type { PostRecord } from '../api/posts'
import { placeOfComment } from './commentDraft'
import { keeperAt, textOf, type PostDraft } from './postDraft'

/** A post as its writer is changing it, with the versions that they know of: any other was made elsewhere. */
type ChangedPost = PostDraft & { known: string[] }

export const placeOfChanges = (postId: string) => `changes of ${postId}`

const changesOf = (userId: string, postId: string) =>
  draftAt<ChangedPost>(userId, placeOfChanges(postId))

const versionOf = (post: Partial<PostRecord>) =>
  JSON.stringify([textOf(post), post.visibility, post.channel])

/** Where the changes of a post are kept. They are let go when it was changed elsewhere since. */
export function beginChanges(userId: string, postId: string, post: PostDraft) {
  const opened = versionOf(post)
  const kept = changesOf(userId, postId)
  return {
    ...keeperAt(userId, placeOfChanges(postId), draft =>
      versionOf(draft) === opened
        ? undefined
        : { ...draft, known: changesOf(userId, postId)?.known ?? [opened] },
    ),
    former: kept?.known.includes(opened) ? kept : undefined,
  }
}

/** From now on the post may be as it is sent, also where nobody hears of that. */
export function noteSentChanges(userId: string, postId: string, sent: Partial<PostRecord>) {
  const changes = changesOf(userId, postId)
  if (!changes) return
  const known = [...changes.known, versionOf(sent)]
  keepDraft(userId, placeOfChanges(postId), { ...changes, known })
}

/** Forgets what was written on a post that is gone: it has nowhere to go. */
export function forgetWrittenOn(userId: string, postId: string) {
  for (const placeOf of [placeOfChanges, placeOfComment]) forgetDraft(userId, placeOf(postId))
}
