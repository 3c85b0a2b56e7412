/*
 * Checks which draft a new post's editor takes up, and when a draft is kept at all. `open` begins
 * and holds a place like a real editor, and `close` lets it go. Both people's drafts are cleared
 * afterwards, since the store outlasts a test.
 */
import { setCurrentUser } from '@/core/session/currentUser'
import { forgetDrafts, placesOfDrafts } from '@/core/session/drafts'
import { ann, ben } from '@/testing/people'
import { PostVisibility } from '../api/posts'
import { beginPostDraft, type PostDraft } from './postDraft'

let mockIds = 0
// Jest lifts this call above the imports and lets its factory use an outer variable if the name
// begins with `mock`. Counting up gives every new draft a place of its own.
jest.mock('@/core/device/randomId', () => ({ uuid: () => `id-${(mockIds += 1)}` }))

const draft = (title: string, images: string[] = []): PostDraft => ({
  title,
  content: '',
  visibility: PostVisibility.private,
  images,
})
const open = (isEmpty = true, userId = ann.id) => {
  const kept = beginPostDraft(userId, isEmpty)
  return { ...kept, close: kept.hold() }
}

beforeEach(() => setCurrentUser(ann))
afterEach(() => [ann, ben].forEach(({ id }) => forgetDrafts(id)))

test('an editor that opens empty goes on with what no other one writes or sends', () => {
  const first = open()
  first.keep(draft('First'))
  const second = open()
  expect(second.former).toBeUndefined()
  second.keep(draft('Second'))

  // A second hold, as while sending: closing brings the count from 2 to 1, and the place becomes
  // free at 0, when `sent` is called.
  const sent = first.hold()
  first.close()
  expect(open().former).toBeUndefined()
  sent()
  // One that begins with a picture to share is a post of its own.
  expect(open(false).former).toBeUndefined()
  expect(open(true, ben.id).former).toBeUndefined()
  const third = open()
  expect(third.former).toEqual(draft('First'))

  // The picture of the editor that has closed comes late.
  first.keep(draft('First', ['a']))
  // `third` holds the same place, but holds are counted per keeper. That of `first` is at 0, so
  // its late picture was ignored and the draft has none.
  third.close()
  expect(open().former).toEqual(draft('First'))
})

test('nothing is kept of an empty post, nor of somebody who has signed out', () => {
  const editor = open()
  editor.keep(draft('Typed'))
  editor.keep(draft(''))
  expect(placesOfDrafts(ann.id)).toEqual([])
  setCurrentUser(ben)
  // The editor is still held and a picture makes the draft worth keeping, so the change of user
  // alone has to keep it out.
  editor.keep(draft('', ['late']))
  expect(placesOfDrafts(ann.id)).toEqual([])
})
