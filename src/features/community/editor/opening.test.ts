import { PostMode } from '../api/posts'
import { editorIdOf, openingOf } from './opening'

const post = { id: '7', postTitle: 'Hello', content: 'there' }

test('an edit and a picture to share each open an editor of their own', () => {
  const edit = { ...post, postMode: PostMode.Edit, images: ['a'] }
  expect(openingOf(edit)).toMatchObject({ images: ['a'], edited: post })
  const ids = [undefined, { pageType: 'user' as const }, edit, { images: ['a'] }].map(editorIdOf)
  expect(ids).toEqual(['new', 'new', 'edit 7', 'new a'])
})

test('a link opens an empty new post, whatever it says', () => {
  const link = { ...post, postMode: '1', images: 'https://example.com/picture' } as object
  expect(openingOf(link)).toMatchObject({ images: [], edited: undefined })
  expect(editorIdOf(link)).toBe('new')
})
