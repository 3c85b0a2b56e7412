import type { gallery as native } from './gallery'

export const gallery: typeof native = {
  mayWrite: async () => true,
  /** A browser has no gallery: the picture lands among the downloads. */
  async save(uri) {
    const link = document.createElement('a')
    link.href = uri
    link.download = 'quillorn.png'
    link.click()
  },
}
