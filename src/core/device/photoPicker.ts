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
    const { uri, width, height, mimeType = 'image/jpeg' } = photo
    if (Math.max(width, height) <= LONGEST_SIDE) return { uri, mimeType, width, height }

    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
    const side = width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE }
    const smaller = await ImageManipulator.manipulate(uri).resize(side).renderAsync()
    const isPng = mimeType === 'image/png'
    const saved = await smaller.saveAsync({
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
