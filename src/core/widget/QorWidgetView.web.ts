import type { QorWidgetView as native } from './QorWidgetView'

/** A browser has no native views. */
export const QorWidgetView: typeof native = () => null
