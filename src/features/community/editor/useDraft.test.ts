import { act, renderHook } from '@testing-library/react-native'
import { setCurrentUser } from '@/core/session/currentUser'
import { forgetDrafts } from '@/core/session/drafts'
import { ENGLISH_CHANNEL } from '@/core/storage/usePreferences'
import { ann } from '@/testing/people'
import { PostVisibility, type PostRecord } from '../api/posts'
import { useDraft } from './useDraft'

const writer = { id: ann.id, name: 'Ann' }
const opened = { title: 'Old', content: 'Text', visibility: PostVisibility.public, channel: 'en' }
const record = (fields: Partial<PostRecord>): PostRecord => ({
  ...opened,
  id: '7',
  user_id: ann.id,
  user: writer,
  created_at: 0,
  ...fields,
})
const open = () =>
  renderHook(() =>
    useDraft(ENGLISH_CHANNEL, {
      edited: { ...opened, id: '7', postTitle: opened.title },
      images: ['a', 'b'],
      pageType: undefined,
    }),
  ).result

beforeEach(() => setCurrentUser(ann))
afterEach(() => forgetDrafts(ann.id))

test('what was sent and never answered gives way to what its writer has changed back since', () => {
  const editor = open()
  act(() => editor.current.change({ title: 'New' }))
  act(() => editor.current.change({ images: ['a', 'b', 'c'] }))
  // Another device has hidden the post and taken a picture out, before it was sent from here.
  const hidden = { visibility: PostVisibility.private }
  act(() => editor.current.catchUp(record({ ...hidden, images: ['b'] })))
  const sent = editor.current.requestOf(writer)
  expect(sent).toMatchObject({ ...hidden, title: 'New', content: 'Text', images: ['b', 'c'] })

  act(() => editor.current.change({ title: 'Old' }))
  act(() => editor.current.change({ images: ['a', 'b'] }))
  act(() => editor.current.catchUp(record({ ...hidden, title: 'New', images: ['b', 'c'] })))
  expect(editor.current.requestOf(writer)).toMatchObject({ ...hidden, title: 'Old', images: ['b'] })
})

test('a picture that came and went on another device between two tries is not sent', () => {
  const editor = open()
  act(() => editor.current.catchUp(record({ images: ['a', 'b', 'theirs'] })))
  expect(editor.current.images).toEqual(['a', 'b', 'theirs'])
  act(() => editor.current.catchUp(record({ images: ['a', 'b'] })))
  expect(editor.current.requestOf(writer).images).toEqual(['a', 'b'])
})
