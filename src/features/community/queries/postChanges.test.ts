/*
 * Checks when the unsent changes of a published post are offered again to an editor that opens it.
 * `open` plays such an editor: it begins, holds the place and writes back what it was given. The
 * drafts lie in a store that the tests share, so they are cleared after each one.
 */
import { setCurrentUser } from '@/core/session/currentUser'
import { forgetDrafts, placesOfDrafts } from '@/core/session/drafts'
import { ann, ben } from '@/testing/people'
import { PostVisibility } from '../api/posts'
import { beginChanges, noteSentChanges } from './postChanges'
import { beginPostDraft, type PostDraft } from './postDraft'

const version = (title: string): PostDraft => ({
  title,
  content: '',
  visibility: PostVisibility.public,
  channel: 'en',
  images: [],
})
const open = (title: string, userId = ann.id, postId = '7') => {
  const changes = beginChanges(userId, postId, version(title))
  const close = changes.hold()
  // Must come after `hold`, as `keep` ignores an editor that holds nothing. A version equal to the
  // opened one is forgotten, which is why merely opening leaves no draft.
  changes.keep(changes.former ?? version(title))
  return { ...changes, close }
}

beforeEach(() => setCurrentUser(ann))
afterEach(() => forgetDrafts(ann.id))

test('changes wait for the next editor of their post, as long as it stands as it did', () => {
  const first = open('Old')
  expect(placesOfDrafts(ann.id)).toEqual([])
  first.keep(version('New'))
  first.close()
  expect(open('Old', ann.id, '8').former).toBeUndefined()
  expect(open('Old', ben.id).former).toBeUndefined()
  expect(beginPostDraft(ann.id, true).former).toBeUndefined()
  expect(open('Old').former).toMatchObject(version('New'))

  // The kept draft knows just the version `Old`, so another title means a change made elsewhere.
  // Writing back the opened version then clears the draft.
  expect(open('From another phone').former).toBeUndefined()
  expect(placesOfDrafts(ann.id)).toEqual([])
})

test('what was sent and never answered isn’t taken for somebody else’s change', () => {
  const editor = open('Old')
  editor.keep(version('New'))
  // The known versions are now `Old` and `New`, and the next `keep` carries them along. The post
  // may thus turn up in either state and still give back `Newer`.
  noteSentChanges(ann.id, '7', version('New'))
  editor.keep(version('Newer'))
  editor.close()
  expect(open('Old').former).toMatchObject(version('Newer'))
  expect(open('New').former).toMatchObject(version('Newer'))
})
