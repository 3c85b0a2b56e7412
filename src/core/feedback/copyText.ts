import { clipboard } from '@/core/device/clipboard'
import { getMessage } from '@/i18n/getMessage'
import { showToast, type ToastOptions } from './showToast'

/**
 * Puts a text on the clipboard and says so with `toast`. When the system refuses it says that too, or people
 * would paste what was there before, and send money to it.
 */
export async function copyText(text: string, toast: ToastOptions) {
  const isCopied = await clipboard.copy(text)
  if (isCopied) showToast({ iconType: 'copy', ...toast })
  else showToast({ ...toast, iconType: 'error', text: getMessage('utils.common.notCopied') })
  return isCopied
}
