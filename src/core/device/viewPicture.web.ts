import type { viewPicture as native } from './viewPicture'

export const viewPicture: typeof native = {
  lengthOf: pixels => pixels,
  async take(view, size) {
    const { domToBlob } = await import('modern-screenshot')
    const element = view as unknown as HTMLElement
    const scale = size ? size.width / element.offsetWidth : window.devicePixelRatio
    return URL.createObjectURL(await domToBlob(element, { scale, type: 'image/png' }))
  },
  drop: async uri => URL.revokeObjectURL(uri),
}
