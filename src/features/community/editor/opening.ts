import type { AppParams } from '@/app/routes'
import { PostMode } from '../api/posts'

type Params = NonNullable<AppParams['TimelinePostEditorContainer']>

/**
 * What the editor was opened for. A link gives nothing but texts, so it opens an empty new post and can't lay a
 * stranger's words over one of the user's.
 */
export function openingOf({ postMode, id, images, pageType, ...post }: Params = {}) {
  const isEdit = postMode === PostMode.Edit && id !== undefined
  return {
    images: Array.isArray(images) ? images : [],
    pageType,
    edited: isEdit ? { ...post, id } : undefined,
  }
}

/** A post of the user's own, as it was before. */
export type EditedPost = NonNullable<ReturnType<typeof openingOf>['edited']>

/** Tells one use of the editor from the others: it opens above a draft, which waits beneath. */
export function editorIdOf(params?: Params) {
  const { edited, images } = openingOf(params)
  if (edited) return `edit ${edited.id}`
  return images.length > 0 ? `new ${images.join(' ')}` : 'new'
}
