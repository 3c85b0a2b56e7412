import type { ViewProps } from 'react-native'

/** Tells a view when a touch that began on it ends, also when something in it takes the press. */
export const touchEnd = (onEnd: () => void): ViewProps => ({ onTouchEnd: onEnd })
