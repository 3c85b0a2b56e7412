import { initialWindowMetrics } from 'react-native-safe-area-context'

/** The window and its insets as they are before anything is drawn. */
export const windowMetrics = initialWindowMetrics
