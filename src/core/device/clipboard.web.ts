/*
 * Copies through the browser, answering false where it refuses or has no clipboard.
 */
import type { clipboard as native } from './clipboard'

export const clipboard: typeof native = {
  copy: async text => {
    try {
      await navigator.clipboard.writeText(text)
      return true
    } catch {
      return false
    }
  },
}
