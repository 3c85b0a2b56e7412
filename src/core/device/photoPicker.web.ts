/*
 * Lets the user choose one image through a file input, and redraws it on a canvas once `draw` is
 * called. Choosing nothing gives null.
 */
import type { photoPicker as native } from './photoPicker'

const LONGEST_SIDE = 1920
const QUALITY = 0.9

const pickFile = () =>
  new Promise<File | undefined>(resolve => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    input.onchange = () => resolve(input.files?.[0])
    // Without this the promise would stay pending after the dialog is dismissed.
    input.oncancel = () => resolve(undefined)
    input.click()
  })

async function draw(file: File) {
  const photo = await createImageBitmap(file)
  // A photo of 3840 by 2160 gets the scale 0.5 and becomes 1920 by 1080; `Math.min` keeps a
  // smaller one from growing.
  const scale = Math.min(1, LONGEST_SIDE / Math.max(photo.width, photo.height))
  const width = Math.round(photo.width * scale)
  const height = Math.round(photo.height * scale)
  const canvas = new OffscreenCanvas(width, height)
  canvas.getContext('2d')?.drawImage(photo, 0, 0, width, height)
  const type = file.type === 'image/png' ? file.type : 'image/jpeg'
  return URL.createObjectURL(await canvas.convertToBlob({ type, quality: QUALITY }))
}

export const photoPicker: typeof native = {
  async pick() {
    const file = await pickFile()
    return file ? { uri: URL.createObjectURL(file), draw: () => draw(file) } : null
  },
}
