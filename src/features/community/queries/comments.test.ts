import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, refusal } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import type { CommentRecord } from '../api/posts'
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

afterEach(() => queryClient.clear())

test.each([
  ['like', () => mutateLikeComment(comment, { kind: 'comment', postId: '7' })],
  [
    'answer',
    () => mutateCreateComment({ ...writing, type: 'reply', parent_id: 'c1' }, { text: '' }),
  ],
])(
  'a comment that its writer has deleted is named to those who %s it, and goes',
  async (_, send) => {
    const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
    setCurrentUser(ann)
    const { queryKey } = commentsOf(ann.id, '7')
    queryClient.setQueryData(queryKey, [comment])
    const gone = () => refusal(5014, 'The post has been deleted.')
    fakeService({ 'POST /like': gone, 'POST /comment': gone, 'GET /comments/7': () => [] })
    expect(await send()).toBeUndefined()
    expect(told.mock.lastCall?.[0].message).toBe('Great chart!: This comment has been deleted.')
    expect(queryClient.getQueryData(queryKey)).toEqual([])
  },
)
