/*
 * Runs sending and liking against a fake service in two awkward cases: the comment concerned has
 * been deleted, or a new one was made although its answer never arrived. The first looks at the
 * message and the cached list, the second at what remains of the draft.
 */
import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { forgetDrafts } from '@/core/session/drafts'
import { fakeService, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import type { CommentRecord } from '../api/posts'
import { changeCommentDraft, commentDraftOf, type Draft } from './commentDraft'
import { mutateCreateComment, mutateLikeComment } from './comments'
import { commentsOf } from './post'

const comment: CommentRecord = {
  id: 'c1',
  parent_id: '7',
  user_id: 'ben',
  user: { name: 'Ben' },
  content: 'Great chart!',
  created_at: 0,
}
const writing = { writer: { name: 'Ann' }, postId: '7', content: '@Ben Thanks' }

// Both the cache and Ann's drafts outlive a test, so both are emptied.
afterEach(() => {
  queryClient.clear()
  forgetDrafts(ann.id)
})

test.each([
  ['like', () => mutateLikeComment(comment, { kind: 'comment', postId: '7' })],
  [
    'answer',
    () => mutateCreateComment({ ...writing, type: 'reply', parent_id: 'c1' }, { text: '' }),
  ],
])(
  'a comment that its writer has deleted is named to those who %s it, and goes',
  async (_, send) => {
    // Keeps the alert off the screen and records its message.
    const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
    setCurrentUser(ann)
    const { queryKey } = commentsOf(ann.id, '7')
    queryClient.setQueryData(queryKey, [comment])
    const gone = () => refusal(5014, 'The post has been deleted.')
    fakeService({ 'POST /like': gone, 'POST /comment': gone, 'GET /comments/7': () => [] })
    // The refusal doesn't reject: callers get undefined and the user gets the alert.
    expect(await send()).toBeUndefined()
    expect(told.mock.lastCall?.[0].message).toBe('Great chart!: This comment has been deleted.')
    expect(queryClient.getQueryData(queryKey)).toEqual([])
  },
)

test.each([
  ['Thanks', ''],
  ['Thanks a lot', 'Thanks a lot'],
])('a comment is found late while its field says "%s": "%s" is left', async (meanwhile, left) => {
  // The waiting below takes 25 seconds of clock time, which the fake timers pass at once.
  jest.useFakeTimers()
  jest.spyOn(Alert, 'show').mockImplementation(() => {})
  setCurrentUser(ann)
  const made: CommentRecord[] = []
  const write = (text: string) => changeCommentDraft(ann.id, '7', () => ({ text }))
  const send = () => {
    const draft: Draft = { text: 'Thanks' }
    write(draft.text)
    const { text: content } = draft
    return mutateCreateComment({ ...writing, content, type: 'comment', parent_id: '7' }, draft)
  }
  // Plays the service's side by storing a comment. The id holds the case's text and a counter, so
  // none repeats; the time is in seconds, hence the division.
  const make = () => {
    const id = `${meanwhile} ${made.length}`
    const created_at = Date.now() / 1000
    made.push({ ...comment, id, user_id: ann.id, content: 'Thanks', created_at })
    return made.at(-1)
  }
  const silence = () => Promise.reject(new Error('no network'))
  // The comment is stored first and then the request fails, as when a connection breaks before the
  // answer. Reading the comments fails too, so it can't be found yet.
  fakeService({ 'POST /comment': () => make() && silence(), 'GET /comments/7': silence })
  const press = send()
  await jest.advanceTimersByTimeAsync(20_000)
  expect(await press).toBeUndefined()
  write(meanwhile)
  fakeService({ 'GET /comments/7': () => made, 'POST /comment': () => ({ comment: make() }) })
  // Now the comment can be found. An unchanged 'Thanks' is cleared, but 'Thanks a lot' stays as a
  // whole and isn't cut to ' a lot'.
  await jest.advanceTimersByTimeAsync(5000)
  expect(commentDraftOf(ann.id, '7').text).toBe(left)

  // The same words again are another comment.
  expect(await send()).toBeDefined()
  // Two, because the second sending made its own comment and didn't take the one found before for
  // its result.
  expect(made).toHaveLength(2)
  expect(commentDraftOf(ann.id, '7').text).toBe('')
  jest.useRealTimers()
})
