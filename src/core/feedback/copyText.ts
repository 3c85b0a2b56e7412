import { clipboard } from '@/core/device/clipboard'
import { showToast, type ToastOptions } from './showToast'

/** Puts a text on the clipboard and says so with `toast`; false, and no toast, when the system refuses. */
export async function copyText(text: string, toast: ToastOptions) {
  const isCopied = await clipboard.copy(text)
  if (isCopied) showToast({ iconType: 'copy', ...toast })
  return isCopied
}
