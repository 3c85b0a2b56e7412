type PickedPhoto = { uri: string; mimeType: string; width: number; height: number }

const LONGEST_SIDE = 1920
const QUALITY = 0.9

export const photoPicker = {
  /** One photo of the library, small enough to be sent; null when the user picks none. */
  async pick(): Promise<PickedPhoto | null> {
    const { launchImageLibraryAsync } = await import('expo-image-picker')
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: QUALITY })
    const photo = assets?.[0]
    if (!photo) return null
    const { uri, width, height, mimeType } = photo

    // Drawn anew also when it is small: the file may tell where the photo was taken.
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
    const drawing = ImageManipulator.manipulate(uri)
    if (Math.max(width, height) > LONGEST_SIDE) {
      drawing.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE })
    }
    const drawn = await drawing.renderAsync()
    const isPng = mimeType === 'image/png'
    const saved = await drawn.saveAsync({
      compress: QUALITY,
      format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    })
    return {
      uri: saved.uri,
      mimeType: isPng ? mimeType : 'image/jpeg',
      width: saved.width,
      height: saved.height,
    }
  },
}
