import { atom } from 'jotai'
import { cellStore } from '@/core/state/cells'

export type ToastOptions = {
  type?: 'default'
  /** A visible toast that is replaced by one with another id opens anew. */
  id?: string
  contentType?: 'default' | 'floating' | 'point'
  text?: string
  iconType?: 'info' | 'success' | 'error' | 'copy' | 'notice'
  buttonText?: string
  onPress?: () => void
  onDismiss?: () => void
  point?: number
  emoji?: string
  position?: 'bottom' | 'top'
  visibilityTime?: number
  autoHide?: boolean
  topOffset?: number
  bottomOffset?: number
}

/** The toast on request; the host that shows it clears the cell when its time is over. */
export const requestedToast = atom<ToastOptions | undefined>(undefined)

export const showToast = (options: ToastOptions) =>
  cellStore.set(requestedToast, {
    type: 'default',
    contentType: 'default',
    position: 'bottom',
    visibilityTime: 3000,
    autoHide: true,
    ...options,
  })
