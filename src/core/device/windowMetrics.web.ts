import type { Metrics } from 'react-native-safe-area-context'

// A browser tells its insets once the page stands. Most have none, so the first drawing doesn't wait.
export const windowMetrics: Metrics = {
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}
