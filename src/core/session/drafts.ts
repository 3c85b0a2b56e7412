import { serviceTime } from '@/core/http/serviceTime'
import { useStoredJson } from '@/core/storage/bindings'
import { kvGetObj, kvRemove, kvSetObj, userStore } from '@/core/storage/store'
import { accountOf } from './accounts'
import { signedInId, useSignedInId } from './currentUser'
import { isDoubtful, leaveDoubtful } from './sendOnce'

/**
 * What each user has written and not yet sent, by its place: the comment on a post, say. It outlives its screen, a
 * session that ends and the app itself, and goes when it was sent, thrown away, or its writer signs out.
 */
const DRAFTS = 'drafts'

type Kept = {
  draft: unknown
  /** When it was sent first, by the service's clock. */
  sentAt?: number
}
type Drafts = Readonly<Record<string, Kept | undefined>>

const draftsOf = (userId: string) => kvGetObj<Drafts>(DRAFTS, userStore(userId)) ?? {}

function put(userId: string, place: string, kept?: Kept) {
  // A picture may arrive when its writer has signed out.
  if (userId !== signedInId() && !accountOf(userId)) return
  kvSetObj(DRAFTS, { ...draftsOf(userId), [place]: kept }, userStore(userId))
}

export const placesOfDrafts = (userId: string) => Object.keys(draftsOf(userId))
export const draftAt = <T>(userId: string, place: string) =>
  draftsOf(userId)[place]?.draft as T | undefined

/** The signed-in user's draft, kept current whoever changes it. */
export const useDraftAt = <T>(place: string) =>
  useStoredJson<Drafts>(DRAFTS, userStore(useSignedInId()))[0]?.[place]?.draft as T | undefined

export const keepDraft = (userId: string, place: string, draft: unknown) =>
  put(userId, place, { ...draftsOf(userId)[place], draft })
export const forgetDrafts = (userId: string) => kvRemove(DRAFTS, userStore(userId))

/** What has sent each draft last, in this run of the app. */
const sendings = new Map<string, string>()
const nameOf = (place: string, userId = signedInId()) => `${userId} ${place}`

export function forgetDraft(userId: string, place: string) {
  sendings.delete(nameOf(place, userId))
  put(userId, place)
}

/**
 * Notes that `what` sends this draft now, and gives since when the service may have it. Where the app has ended
 * after an earlier press, nobody has heard how that went.
 */
export function noteSending(place: string, what: string) {
  const userId = signedInId()
  const kept = draftsOf(userId)[place]
  const sentAt = kept?.sentAt ?? serviceTime()
  if (kept?.sentAt && !sendings.has(nameOf(place))) leaveDoubtful(what)
  sendings.set(nameOf(place), what)
  if (kept) put(userId, place, { ...kept, sentAt })
  return sentAt
}

/**
 * For whoever goes back from what they were writing. After silence they do so to look whether it was made, as they
 * were told to: then it is still there, once.
 */
export function throwDraftAway(place: string) {
  const what = sendings.get(nameOf(place))
  if (what && isDoubtful(what)) sendings.delete(nameOf(place))
  else forgetDraft(signedInId(), place)
}
