import type { TextStyle, ViewStyle } from 'react-native'

export type AlertOptions = {
  /** The alert's name in analytics. */
  pageName: string
  type?: 'default' | 'optional'
  title?: string
  message?: string
  onPress?: () => void
  /** Runs whenever the alert closes, however it closes. */
  onDismiss?: () => void
  /** Whether a touch outside the buttons closes the alert; it does unless told otherwise. */
  touchable?: boolean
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

export type AlertHandle = { show(options: AlertOptions): void; hide(): void }

let handle: AlertHandle | undefined

/** The app's one alert dialog, for code that holds no screen. Without a dialog nothing happens. */
export const Alert = {
  setRef(registered: AlertHandle) {
    handle = registered
  },
  show: (options: AlertOptions) => handle?.show(options),
  hide: () => handle?.hide(),
}
