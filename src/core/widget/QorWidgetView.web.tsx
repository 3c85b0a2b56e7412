/** A browser has no native views. */
export const QorWidgetView = () => null
