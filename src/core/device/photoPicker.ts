export type PickedPhoto = {
  uri: string
  /** Draws it anew, small enough to be sent, and gives the address of that file. This can take seconds. */
  draw: () => Promise<string>
}

const LONGEST_SIDE = 1920
const QUALITY = 0.9

export const photoPicker = {
  /** One photo of the library; null when the user picks none. */
  async pick(): Promise<PickedPhoto | null> {
    const { launchImageLibraryAsync } = await import('expo-image-picker')
    // Below the full quality the picker would draw it anew too.
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 1 })
    const photo = assets?.[0]
    if (!photo) return null
    const { uri, width, height, mimeType } = photo

    // Drawn anew also when it is small: the file may tell where the photo was taken.
    const draw = async () => {
      const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
      const drawing = ImageManipulator.manipulate(uri)
      if (Math.max(width, height) > LONGEST_SIDE) {
        drawing.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE })
      }
      const drawn = await drawing.renderAsync()
      const format = mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG
      return (await drawn.saveAsync({ compress: QUALITY, format })).uri
    }
    return { uri, draw }
  },
}
