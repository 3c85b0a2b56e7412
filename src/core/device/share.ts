import { Share } from 'react-native'

export const share = {
  /** True once the system has taken the text. */
  async shareText({ text, url }: { text: string; url?: string }): Promise<boolean> {
    const { action } = await Share.share({ message: [text, url].filter(Boolean).join('\n') })
    return action === Share.sharedAction
  },
  /** Hands a picture file to another app. Who backs out of that hasn't failed. */
  async sharePicture(uri: string): Promise<void> {
    const { shareAsync } = await import('expo-sharing')
    await shareAsync(uri, { mimeType: 'image/png' })
  },
}
