import { Platform } from 'react-native'

/** From Android 11 on every app may add pictures to the gallery. */
const LAST_TO_ASK = 29

export const gallery = {
  /** Whether the app may add pictures, which an older Android asks the user. */
  async mayWrite(): Promise<boolean> {
    if (Number(Platform.Version) > LAST_TO_ASK) return true
    const { requestPermissionsAsync } = await import('expo-media-library')
    return (await requestPermissionsAsync(true)).granted
  },
  /** Adds a picture file. */
  async save(uri: string): Promise<void> {
    const { Asset } = await import('expo-media-library')
    await Asset.create(uri)
  },
}
