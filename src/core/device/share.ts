import { Share } from 'react-native'

export const share = {
  /** True once the system has taken the text. */
  async shareText({ text, url }: { text: string; url?: string }): Promise<boolean> {
    const { action } = await Share.share({ message: [text, url].filter(Boolean).join('\n') })
    return action === Share.sharedAction
  },
}
