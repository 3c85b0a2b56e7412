import { PixelRatio, type View } from 'react-native'

/** In pixels. */
type Size = { width: number; height: number }

export const viewPicture = {
  /** How long a view has to be drawn for so many pixels of its picture: nothing is enlarged then. */
  lengthOf: (pixels: number) => pixels / PixelRatio.get(),
  /**
   * Makes a PNG picture of a view as it is drawn, as large as on the screen unless told, and gives the
   * address of its file.
   */
  async take(view: View, size?: Size): Promise<string> {
    const { captureRef } = await import('react-native-view-shot')
    // The gallery shows the name, which goes on with a number.
    const fileName = 'Quillorn-'
    return captureRef(view, { format: 'png', quality: 1, result: 'tmpfile', fileName, ...size })
  },
  /** Deletes the file of a picture that nobody needs any more. */
  async drop(uri: string): Promise<void> {
    const { releaseCapture } = await import('react-native-view-shot')
    releaseCapture(uri)
  },
}
