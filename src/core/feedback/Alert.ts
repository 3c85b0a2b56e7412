import type { TextStyle, ViewStyle } from 'react-native'
import { createDialogHandle } from './dialogHandle'

export type AlertOptions = {
  /** The alert's name in analytics. */
  pageName: string
  type?: 'default' | 'optional'
  title?: string
  message?: string
  onPress?: () => void
  /** Runs whenever the alert closes, however it closes, unless another user takes over. */
  onDismiss?: () => void
  /** It says how something has ended that the user asked for: while it waits, no newer alert takes its place. */
  isOwed?: boolean
  /** It speaks of the form in view only, so it goes with the screen. */
  isOfScreen?: boolean
  /** Whether a touch outside the buttons closes the alert; it does unless told otherwise. */
  touchable?: boolean
  /** Asked when the alert's turn comes, which may be much later: one that isn't true any more is left out. */
  isOutdated?: () => boolean
  optionalButton?: {
    type?: 'row' | 'column'
    confirmText?: string
    cancelText?: string
    textStyle?: TextStyle
    confirmTextStyle?: TextStyle
    confirmContainerStyle?: ViewStyle
    onPress?: () => void
    onCancel?: () => void
  }
}

/** The app's one alert dialog. */
export const Alert = createDialogHandle<AlertOptions>()
