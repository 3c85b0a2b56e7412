/*
 * Checks that a post is neither written twice nor wrongly taken for written when the answer fails
 * or never comes, and that changes to a post reach its cached copies. `fakeService` answers the
 * requests and records what was sent, so a test can show that no second `POST /post` went out. The
 * timeline stands for what the service really holds. The spy on `Alert.show` is shared and cleared
 * before each test, and the query cache is emptied after it.
 */
import { HOUR } from '@/core/config/time'
import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { draftAt } from '@/core/session/drafts'
import { leaveDoubtful } from '@/core/session/sendOnce'
import { FeedType } from '@/core/state/feedType'
import { kvGetObj, kvSetObj, userStore } from '@/core/storage/store'
import { fakeService, httpStatus } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { PostVisibility, type PostRecord, type PostWriteRequest } from '../api/posts'
import { changePost } from './changePost'
import { feedOf } from './feeds'
import { withHeart } from './likes'
import { postOf } from './post'
import { beginPostDraft } from './postDraft'
import { mutateCreatePost } from './writing'

/**
 * The service tells time in seconds, `Date.now()` in milliseconds.
 */
const now = () => Date.now() / 1000
const post = (id: string, fields: Partial<PostRecord> = {}): PostRecord => ({
  id,
  user_id: ann.id,
  user: { id: ann.id, name: 'Ann' },
  title: 'Good morning',
  created_at: now(),
  ...fields,
})
const request: PostWriteRequest = {
  type: 'post',
  channel: 'en',
  visibility: PostVisibility.public,
  writer: { id: ann.id, name: 'Ann' },
  isChangedChannel: true,
  isChangedVisibility: true,
  title: 'Good morning',
}

const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
beforeEach(() => {
  told.mockClear()
  setCurrentUser(ann)
})
afterEach(() => queryClient.clear())

// After the failed answer the timeline decides. Only a post with the same text and pictures, made
// since the sending, counts as this one: 86,400 seconds earlier is a day too old, and one more
// picture makes it another post.
test.each<[string, PostRecord[], boolean]>([
  ['with this very post', [post('a')], true],
  ['without a post', [], false],
  ['with the same words of yesterday', [post('b', { created_at: now() - 86_400 })], false],
  ['with one more picture', [post('c', { images: ['x'] })], false],
])('a failed answer and a timeline %s', async (_case, timeline, isMade) => {
  fakeService({ 'POST /post': () => httpStatus(500), 'GET /timeline/ann': () => timeline })
  expect(await mutateCreatePost('draft', request)).toEqual(
    isMade ? { success: true, post: timeline[0] } : undefined,
  )
  // A post that was found is a success, so nobody is told of the failure.
  expect(told).toHaveBeenCalledTimes(isMade ? 0 : 1)
})

test('the same words can be posted twice, and the first post is not taken for the second', async () => {
  const first = post('first')
  fakeService({ 'POST /post': () => ({ success: true, post: first }) })
  expect(await mutateCreatePost('draft 1', request)).toBeDefined()
  // The timeline holds nothing but the first post, whose words and time would both fit. The second
  // press must still fail, because that post already belongs to the first.
  fakeService({ 'POST /post': () => httpStatus(500), 'GET /timeline/ann': () => [first] })
  expect(await mutateCreatePost('draft 2', request)).toBeUndefined()
})

test('a post that was sent before the app ended is found, and not sent again', async () => {
  const { place, hold, keep } = beginPostDraft(ann.id, true)
  // Without a hold `keep` would store nothing, and there would be no draft to read back below.
  hold()
  keep({ title: 'Good morning', content: '', visibility: PostVisibility.public, images: [] })
  const { draft } = Object(kvGetObj('drafts', userStore(ann.id)))[place]
  const sentAt = Date.now() - 5 * HOUR
  // Puts the draft back with a time of sending, as an app that ended while sending would have left
  // it.
  kvSetObj('drafts', { [place]: { draft, sentAt } }, userStore(ann.id))

  // Made one second after the sending. `sentAt` is in milliseconds and is divided by 1000 to match
  // `created_at`.
  const made = post('made', { created_at: sentAt / 1000 + 1 })
  // The newest post has another title, so the search has to go past it to the older one.
  const timeline = [post('newer', { title: 'From another phone' }), made]
  const { sent } = fakeService({ 'GET /timeline/ann': () => timeline })
  expect(await mutateCreatePost(place, request)).toEqual({ success: true, post: made })
  expect(sent('POST /post')).toEqual([])
  expect(draftAt(ann.id, place)).toBeUndefined()
})

test('a post that was found late isn’t sent again by the next press', async () => {
  jest.useFakeTimers()
  const silence = () => Promise.reject(new Error('no network'))
  fakeService({ 'POST /post': silence, 'GET /timeline/ann': silence })
  const press = mutateCreatePost('found late', request)
  // Time enough for the press to give up, with both the sending and the look at the timeline
  // unanswered.
  await jest.advanceTimersByTimeAsync(20_000)
  expect(await press).toBeUndefined()
  const { sent } = fakeService({ 'GET /timeline/ann': () => [post('late')] })
  await jest.advanceTimersByTimeAsync(5000)
  // The timeline was asked once more without a press, and this time it had the post.
  expect(sent('GET /timeline/ann')).toHaveLength(1)
  // An hour later the result of that late look must still hold: the press succeeds and nothing is
  // posted.
  jest.setSystemTime(Date.now() + HOUR)
  expect(await mutateCreatePost('found late', request)).toBeDefined()
  expect(sent('POST /post')).toEqual([])
  jest.useRealTimers()
})

test('a post that nobody has heard of is for whom its writer has chosen by the next press', async () => {
  const { sent } = fakeService({
    'GET /timeline/ann': () => [post('heard', { visibility: PostVisibility.public })],
    'POST /epost': () => ({ success: true }),
  })
  // Marks the sending for the place `unheard` as one whose end nobody knows, so the press looks
  // for the post first.
  leaveDoubtful('write unheard')
  const forFollowers = { ...request, visibility: PostVisibility.private }
  expect(await mutateCreatePost('unheard', forFollowers)).toBeDefined()
  // The post that was found is public, but the writer now wants it private. It is therefore edited
  // by its id, not written a second time.
  expect(sent('POST /epost')).toMatchObject([{ body: { id: 'heard', visibility: 0 } }])
  expect(sent('POST /post')).toEqual([])
})

test('a heart turns in each copy of the one who pressed, and counts once', () => {
  const keyOf = (viewer: string, type: FeedType) => feedOf(viewer, type, 'en').queryKey
  const liked = post('7', { is_liked: true, likes_count: 6 })
  const plain = { ...liked, is_liked: false, likes_count: 5 }
  const pages = (...data: PostRecord[]) => ({ pages: [{ data, next: 'n' }], pageParams: [''] })
  // The post that is pressed stands last in its page, where `seen` reads it with `at(-1)`.
  queryClient.setQueryData(keyOf('ann', FeedType.All), pages(post('6'), plain))
  // This one was loaded after the like.
  queryClient.setQueryData(keyOf('ann', FeedType.Subscribed), pages(liked))
  queryClient.setQueryData(keyOf('ben', FeedType.All), pages(plain))
  queryClient.setQueryData(postOf('ann', '7').queryKey, plain)

  changePost('7', withHeart(true), 'ann')
  const seen = (viewer: string, type: FeedType) =>
    queryClient.getQueryData(keyOf(viewer, type))?.pages[0]?.data?.at(-1)
  // The plain copy goes from 5 to 6 likes. The one loaded after the like has 6 already and must
  // not reach 7.
  expect(seen('ann', FeedType.All)).toEqual(liked)
  expect(seen('ann', FeedType.Subscribed)).toEqual(liked)
  // With a user id given, the change stays within that viewer's copies, as the heart of one says
  // nothing of another's.
  expect(seen('ben', FeedType.All)).toEqual(plain)
  expect(queryClient.getQueryData(postOf('ann', '7').queryKey)).toEqual(liked)

  // Without a user id the removal reaches every viewer: Ann's list is left with post 6, and Ben's
  // with none.
  changePost('7', () => undefined)
  expect(seen('ann', FeedType.All)?.id).toBe('6')
  expect(seen('ben', FeedType.All)).toBeUndefined()
})
