import { SECOND } from '@/core/config/time'
import { haptics } from '@/core/device/haptics'
import { quietDataOrThrow, successOnly, type About } from '@/core/http/results'
import { isMadeSince } from '@/core/http/serviceTime'
import { askOnce } from '@/core/query/reload'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { forgetDraft, noteSending } from '@/core/session/drafts'
import { isDoubtful, mayBeDone, sendOnce } from '@/core/session/sendOnce'
import { unlessMade } from '@/core/session/unlessMade'
import { FeedType } from '@/core/state/feedType'
import {
  apiDeletePost,
  apiEditPost,
  apiGetPost,
  apiGetTimeline,
  apiWritePost,
  PostVisibility,
  type PostRecord,
  type PostWriteRequest,
} from '../api/posts'
import { aboutPost, aboutText } from './aboutText'
import { addPost, changePost, expireFeeds } from './changePost'
import { goneIsDone, isPostGone } from './gone'
import { tellOfPost } from './likes'
import { postOf } from './post'
import { forgetWrittenOn, noteSentChanges, placeOfChanges } from './postChanges'
import { forgetSent, textOf } from './postDraft'
import { showPointToast } from './showPointToast'

/** The posts that were made, by their drafts: the same words may be posted twice. */
const draftsOfPosts = new Map<string, string>()

const writingOf = (draft: string) => `write ${draft}`

/** Makes a post of a draft. One whose end nobody knows is looked for before it is sent again. */
export function mutateCreatePost(draft: string, request: PostWriteRequest) {
  const what = writingOf(draft)
  const sentAt = noteSending(draft, what)
  // Yesterday's "Good morning" is another one.
  const isOfDraft = (post: PostRecord) => {
    const known = draftsOfPosts.get(post.id)
    return known ? known === draft : isMadeSince(sentAt, post)
  }
  const isMade = (post: PostRecord) => textOf(post) === textOf(request) && isOfDraft(post)
  const find = async (userId: string) => {
    const post = (await quietDataOrThrow(apiGetTimeline(userId)))?.find(isMade)
    return post && { success: true, post }
  }
  const isForSameReaders = ({ visibility = request.visibility }: PostRecord) =>
    visibility === request.visibility
  const send = async () => {
    const result = await unlessMade(what, find, () => successOnly(apiWritePost(request)))
    const post = result[0]?.post
    if (!post || isForSameReaders(post)) return result
    // An earlier press has made it, before its writer chose other readers.
    const [edited, ...failure] = await successOnly(apiEditPost({ ...request, id: post.id }))
    const changed = edited && { ...edited, post: { ...post, visibility: request.visibility } }
    return [changed, ...failure] as const
  }
  return sendOnce({
    what,
    about: aboutText(request.title || request.content),
    call: send,
    async look(userId) {
      const found = await find(userId)
      return found && isForSameReaders(found.post) ? found : undefined
    },
    apply(userId, { post, point = 0 }) {
      forgetSent(userId, draft, request)
      if (post) {
        draftsOfPosts.set(post.id, draft)
        showNewPost(userId, request, post)
      }
      expireFeeds()
      if (point <= 0) return
      setTimeout(() => {
        showPointToast(point, 'timeline__post_writing_reward', 2 * SECOND)
        haptics.tick()
      }, 2 * SECOND)
    },
  })
}

function showNewPost(userId: string, { writer, visibility }: PostWriteRequest, post: PostRecord) {
  const feeds = visibility === PostVisibility.public ? Object.values(FeedType) : ['subscribed']
  addPost({ ...post, user: writer.name ? writer : post.user }, key => {
    const [, list, kind, channel] = key
    if (key.at(-1) !== userId) return false
    return list === 'getUserFeeds'
      ? kind === userId
      : channel === post.channel && feeds.includes(kind as FeedType)
  })
}

/**
 * The post as it stands now, for whoever is about to change it: a list may hold a text that was changed on another
 * device since. Without it the user has heard why.
 */
export async function askForPost(id: string, about: About) {
  const userId = signedInId()
  const isSameUser = rememberUser()
  // What is being saved is about to be the post.
  await mayBeDone(writingOf(placeOfChanges(id)))
  try {
    const latest = await askOnce(postOf(userId, id))
    changePost(id, () => latest, userId)
    return isSameUser() ? latest : undefined
  } catch (failure) {
    if (isSameUser()) tellOfPost(id)(failure, about)
  }
}

/** Changes a post: what the request lacks is gone from it. */
export function mutateEditPost(request: PostWriteRequest & { id: string }) {
  const place = placeOfChanges(request.id)
  const what = writingOf(place)
  noteSending(place, what)
  noteSentChanges(signedInId(), request.id, request)
  return sendOnce({
    what,
    about: aboutText(request.title || request.content),
    call: () => successOnly(apiEditPost(request)),
    async look() {
      const post = await quietDataOrThrow(apiGetPost(request.id))
      const isSame = ({ visibility, channel }: Partial<PostRecord>) =>
        visibility === request.visibility && channel === request.channel
      return post !== undefined && isSame(post) && textOf(post) === textOf(request)
    },
    tell: tellOfPost(request.id),
    apply(userId) {
      // After a silence the editor may have gone on.
      if (!isDoubtful(what)) forgetDraft(userId, place)
      const { id, title, content, images, visibility, channel } = request
      changePost(id, post => ({ ...post, title, content, images, visibility, channel }))
      if (request.isChangedChannel || request.isChangedVisibility) expireFeeds()
    },
  })
}

/** Deletes a post of the user. Its own screen forgets it once it has closed. */
export const mutateDeletePost = ({ id, ...post }: PostRecord) =>
  sendOnce({
    what: `delete post ${id}`,
    about: aboutPost(post),
    call: () => goneIsDone(apiDeletePost(id)),
    look: () => isPostGone(quietDataOrThrow(apiGetPost(id))),
    apply(userId) {
      changePost(id, () => undefined)
      forgetWrittenOn(userId, id)
    },
  })
