import { requireNativeView } from 'expo'

/** The widget itself, drawn inside the app. */
export const QorWidgetView = requireNativeView('QorWidget')
