import { uuid } from '@/core/device/randomId'
import {
  draftAt,
  forgetDraft,
  keepDraft,
  placesOfDrafts,
  throwDraftAway,
} from '@/core/session/drafts'
import type { PostRecord, PostVisibility } from '../api/posts'

/** A post while it is written, with the pictures that have arrived. */
export type PostDraft = {
  title: string
  content: string
  visibility: PostVisibility
  /** The code of its language channel. */
  channel?: string
  images: string[]
}

const POST = 'post '

/** Those that an editor is open for, or that are being sent. */
const held = new Set<string>()

/** Where a new post is kept. An editor that opens empty goes on with one that nobody holds. */
export function beginPostDraft(userId: string, isEmpty: boolean) {
  const isFree = (place: string) => place.startsWith(POST) && !held.has(place)
  const free = isEmpty ? placesOfDrafts(userId).findLast(isFree) : undefined
  const place = free ?? POST + uuid()
  const isEmptied = ({ title, content, images }: PostDraft) =>
    !title && !content && images.length === 0
  return {
    ...keeperAt(userId, place, draft => (isEmptied(draft) ? undefined : draft)),
    former: draftAt<PostDraft>(userId, place),
  }
}

/** Keeps at its place what `worthKeeping` gives of what an editor holds. */
export function keeperAt(
  userId: string,
  place: string,
  worthKeeping: (draft: PostDraft) => PostDraft | undefined,
) {
  let holds = 0
  return {
    place,
    /** Keeps other editors from it until the returned function is called. */
    hold() {
      holds += 1
      held.add(place)
      return () => {
        holds -= 1
        if (holds === 0) held.delete(place)
      }
    },
    keep(draft: PostDraft) {
      // A picture may arrive when another editor goes on with the rest.
      if (holds === 0) return
      const kept = worthKeeping(draft)
      if (kept) keepDraft(userId, place, kept)
      else forgetDraft(userId, place)
    },
    throwAway: () => throwDraftAway(place),
  }
}

/** Two posts with the same text say the same, whoever may read them. */
export const textOf = ({ title = '', content = '', images }: Partial<PostRecord>) =>
  JSON.stringify([title, content, images ?? []])

/** Forgets what was sent, unless its editor has gone on after a lost answer. */
export function forgetSent(userId: string, place: string, sent: Partial<PostRecord>) {
  const draft = draftAt<PostDraft>(userId, place)
  if (draft && textOf(draft) === textOf(sent)) forgetDraft(userId, place)
}
