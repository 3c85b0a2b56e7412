import type { ColorValue, StyleProp, ViewStyle } from 'react-native'
import { createDialogHandle } from './dialogHandle'

export type PopupOptions = {
  title?: string
  message?: string
  type?: 'row' | 'column'
  /** The two buttons of a "row". */
  rowButton?: {
    confirmText?: string
    cancelText?: string
    confirmStyle?: StyleProp<ViewStyle>
    onPress?: () => void
    onCancel?: () => void
  }
  /** The buttons of a "column"; the last one stands out. */
  columnButtons?: readonly {
    text: string
    style?: StyleProp<ViewStyle>
    underlayStyle?: ColorValue
    onPress?: () => void
  }[]
  /** Whether a touch outside the buttons closes the popup; it does unless told otherwise. */
  touchable?: boolean
  /** Runs whenever the popup closes, however it closes, unless another user takes over. */
  onDismiss?: () => void
}

export const Popup = createDialogHandle<PopupOptions>()
