import { requireNativeView } from 'expo'
import type { ViewProps } from 'react-native'

type Props = ViewProps & {
  /** Without it, the first widget is drawn. */
  widgetId?: string
}

/** A widget of the home screen, drawn inside the app. */
export const QorWidgetView = requireNativeView<Props>('QorWidget')
