/*
 * Checks how one change reaches the other places where posts are cached: a new thumbnail, a newly
 * followed user, and a fresher copy of a post in a list. Each test fills the real query client by
 * hand, lets a fake service answer, runs the change and then reads the cache back.
 */
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { meOf } from '@/core/session/useMe'
import { FeedType } from '@/core/state/feedType'
import { mutateFollowUser } from '@/features/people/queries/followingUser'
import { changeThumbnail } from '@/features/profile/queries/thumbnail'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import type { PostRecord } from '../api/posts'
import { feedOf } from './feeds'
import { commentsOf, postOf } from './post'

beforeEach(() => setCurrentUser(ann))
// The client is shared by the tests, so what one leaves would show in the next.
afterEach(() => queryClient.clear())

test('a new picture stands with everything that its owner has written, and with nothing else', async () => {
  // Ownership goes by `user_id`, which is why it is set beside `user.id`.
  const by = (id: string) => ({ id, user_id: id, user: { id, name: id }, created_at: 0 })
  const mine = by(ann.id)
  // Comments and posts lie in lists of different shapes, so both kinds are needed here.
  const remark = { ...mine, parent_id: mine.id, content: '' }
  const feed = feedOf(ann.id, FeedType.All, 'en').queryKey
  const post = postOf(ann.id, mine.id).queryKey
  const comments = commentsOf(ann.id, mine.id).queryKey
  const featured = QueryCacheKeys.timeline.getFeaturedPosts('en', ann.id)
  queryClient.setQueryData(meOf(ann.id).queryKey, { id: ann.id, name: 'ann' })
  // Ben's post stands next to Ann's in the same page, to show that the change picks rows and not
  // whole pages.
  queryClient.setQueryData(feed, { pages: [{ data: [mine, by('ben')] }], pageParams: [''] })
  queryClient.setQueryData(post, mine)
  queryClient.setQueryData(comments, [remark])
  queryClient.setQueryData(featured, [mine])

  fakeService({ 'POST /edit': () => ({ success: true }) })
  await changeThumbnail('new.png')
  const written = [
    ...(queryClient.getQueryData(feed)?.pages[0]?.data ?? []),
    queryClient.getQueryData(post),
    ...(queryClient.getQueryData(comments) ?? []),
    ...(queryClient.getQueryData<PostRecord[]>(featured) ?? []),
  ]
  // In the order of `written`: Ann's and Ben's posts in the feed, then the single post, the
  // comment and the featured post. Only Ben's stays without a picture.
  expect(written.map(record => record?.user.thumbnail)).toEqual([
    'new.png',
    undefined,
    'new.png',
    'new.png',
    'new.png',
  ])
})

test('whom the user follows from now on is looked for when the followed posts show next', async () => {
  const keyOf = (type: FeedType) => feedOf(ann.id, type, 'en').queryKey
  // Empty lists are enough, as just their state is looked at.
  for (const type of [FeedType.All, FeedType.Subscribed])
    queryClient.setQueryData(keyOf(type), { pages: [], pageParams: [] })
  fakeService({ 'POST /follow': () => ({ success: true }), 'GET /following/ann': () => [] })
  await mutateFollowUser({ id: 'ben' })
  // Nothing on screen uses the list, so it is only marked as old; the fetch comes when it shows
  // next. The list of all posts doesn't depend on whom Ann follows and stays valid.
  expect(queryClient.getQueryState(keyOf(FeedType.Subscribed))?.isInvalidated).toBe(true)
  expect(queryClient.getQueryState(keyOf(FeedType.All))?.isInvalidated).toBe(false)
})

test('a post is asked for anew on its own screen once a list may tell more of it', async () => {
  const { queryKey } = postOf(ann.id, '7')
  const post = { id: '7', user_id: 'ben', user: { id: 'ben', name: 'Ben' }, created_at: 0 }
  queryClient.setQueryData(queryKey, post)
  const isOld = () => queryClient.getQueryState(queryKey)?.isInvalidated
  // Makes sure that the mark seen at the end comes from the list's fetch and not from the setup.
  expect(isOld()).toBe(false)
  // The list's copy has a `likes_count` that the cached post lacks.
  fakeService({ 'GET /feed/all': () => ({ data: [{ ...post, likes_count: 3 }] }) })
  await queryClient.fetchInfiniteQuery(feedOf(ann.id, FeedType.All, 'en'))
  expect(isOld()).toBe(true)
})
