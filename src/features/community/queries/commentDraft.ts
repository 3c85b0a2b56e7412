import { draftAt, forgetDraft, keepDraft, useDraftAt } from '@/core/session/drafts'

/** Whom a reply answers. */
export type ReplyTarget = {
  name: string
  /** The comment that the reply is filed under. */
  id: string
  userId: string
}

/** A comment that is being written; without a target it is for the post. */
export type Draft = { text: string; target?: ReplyTarget }

const mentionOf = (target?: ReplyTarget) => (target ? `@${target.name} ` : '')

/** Cuts off the mention that a reply begins with, as long as nobody has touched it. */
function partsOf({ text, target }: Draft) {
  const mention = mentionOf(target)
  return text.startsWith(mention)
    ? { mention, rest: text.slice(mention.length) }
    : { mention: '', rest: text }
}

/** Turns a draft to somebody else, or to the post: only the mention changes. */
export const turnTo = (draft: Draft, target?: ReplyTarget): Draft => ({
  text: mentionOf(target) + partsOf(draft).rest,
  target,
})

const isSameTarget = (one: Draft, other: Draft) =>
  one.target?.id === other.target?.id && one.target?.userId === other.target?.userId

/** What is left of a draft when a part has been sent: what was typed or chosen meanwhile stays. */
export function withoutSent(draft: Draft, sent: Draft): Draft {
  const sentText = partsOf(sent).rest
  const { mention, rest } = partsOf(draft)
  const left = rest.startsWith(sentText) ? rest.slice(sentText.length) : rest
  return isSameTarget(draft, sent) ? { text: left } : { text: mention + left, target: draft.target }
}

const NONE: Draft = { text: '' }

/** The same for what was found late: a text that its writer has changed since is another one, as a whole. */
export const withoutFound = (draft: Draft, sent: Draft): Draft =>
  draft.text === sent.text && isSameTarget(draft, sent) ? NONE : draft

/** Where the comment on a post is kept while it is written. */
export const placeOfComment = (postId: string) => `comment on ${postId}`

export const useCommentDraft = (postId: string) => useDraftAt<Draft>(placeOfComment(postId)) ?? NONE

export const commentDraftOf = (userId: string, postId: string) =>
  draftAt<Draft>(userId, placeOfComment(postId)) ?? NONE

export function changeCommentDraft(
  userId: string,
  postId: string,
  change: (draft: Draft) => Draft,
) {
  const place = placeOfComment(postId)
  const draft = change(commentDraftOf(userId, postId))
  if (draft.text || draft.target) keepDraft(userId, place, draft)
  else forgetDraft(userId, place)
}
