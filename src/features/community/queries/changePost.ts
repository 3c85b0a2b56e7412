import type { InfiniteData, QueryKey } from '@tanstack/react-query'
import { changeRow, inPages, patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { meOf, nameOf } from '@/core/session/useMe'
import type { CommentRecord, FeedPageRecord, PostRecord } from '../api/posts'

type Copies = Exclude<keyof typeof QueryCacheKeys.timeline, 'keyId'>

const all = (name: Copies) => [...QueryCacheKeys.timeline.keyId, name]

/**
 * Changes a post wherever it is kept: in every list and on its own screen. Where `change` leaves nothing of
 * it, it goes from the lists. With a `viewerId`, only what this viewer sees of it.
 */
export function changePost(
  id: string,
  change: (post: PostRecord) => PostRecord | undefined,
  viewerId?: string,
) {
  const isMeant = (key: QueryKey) => viewerId === undefined || key.at(-1) === viewerId
  const rows = changeRow(id, change)
  patch<InfiniteData<FeedPageRecord>>(
    all('getFeeds'),
    inPages(page => ({ ...page, data: rows(page.data) })),
    isMeant,
  )
  patch<InfiniteData<PostRecord[]>>(all('getUserFeeds'), inPages(rows), isMeant)
  patch<PostRecord[]>(all('getFeaturedPosts'), posts => posts && rows(posts), isMeant)
  patch<PostRecord>(
    QueryCacheKeys.timeline.getPostDetail(id, '').slice(0, -1),
    post => post && (change(post) ?? post),
    isMeant,
  )
}

/** Gives all that a user has written the name and the picture that they have by now. */
export function showWriter(userId: string) {
  const me = queryClient.getQueryData(meOf(userId).queryKey)
  if (!me) return
  const look = { name: nameOf(me) ?? '', thumbnail: me.thumbnail }
  const withLook = <Written extends PostRecord | CommentRecord>(written: Written): Written =>
    written.user_id === userId ? { ...written, user: { ...written.user, ...look } } : written

  patch<InfiniteData<FeedPageRecord>>(
    all('getFeeds'),
    inPages(page => ({ ...page, data: page.data?.map(withLook) })),
  )
  patch<InfiniteData<PostRecord[]>>(
    all('getUserFeeds'),
    inPages(posts => posts.map(withLook)),
  )
  patch<PostRecord>(all('getPostDetail'), post => post && withLook(post))
  for (const name of ['getFeaturedPosts', 'getComments', 'getReplies'] as const)
    patch<(PostRecord | CommentRecord)[]>(all(name), rows => rows?.map(withLook))
}

const inFront = (post: PostRecord, posts: PostRecord[] = []) =>
  posts.some(({ id }) => id === post.id) ? posts : [post, ...posts]

/** Puts a new post where its writer will look for it, until the lists come anew. */
export function addPost(post: PostRecord, isIn: (queryKey: QueryKey) => boolean) {
  const toFirst =
    <Page>(change: (page: Page) => Page) =>
    (list?: InfiniteData<Page>) =>
      list && { ...list, pages: list.pages.map((page, at) => (at === 0 ? change(page) : page)) }
  patch<InfiniteData<FeedPageRecord>>(
    all('getFeeds'),
    toFirst(page => ({ ...page, data: inFront(post, page.data) })),
    isIn,
  )
  patch<InfiniteData<PostRecord[]>>(
    all('getUserFeeds'),
    toFirst(posts => inFront(post, posts)),
    isIn,
  )
}

/** For a change after which a post may belong to other lists than before. */
export function expireFeeds() {
  for (const name of ['getFeeds', 'getUserFeeds'] as const)
    // A page that is on its way still comes.
    void queryClient.invalidateQueries({ queryKey: all(name) }, { cancelRefetch: false })
}
