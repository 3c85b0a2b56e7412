import { setStringAsync } from 'expo-clipboard'

export const clipboard = {
  /** False when the system refused. */
  copy: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
}
