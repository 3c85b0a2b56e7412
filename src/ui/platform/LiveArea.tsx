import { View, type ViewProps } from 'react-native'

/** Whatever appears or changes in here, a screen reader says at once. */
export const LiveArea = (props: ViewProps) => (
  // Android leaves out a view that only holds others, whatever it is to say.
  <View collapsable={false} aria-live="polite" {...props} />
)
