import { View, type ViewProps } from 'react-native'

/** A drawing for which a screen reader has a word. */
export const Sign = (props: ViewProps & { 'aria-label': string }) => (
  // Android leaves out a view that only holds others, and its name with it.
  <View collapsable={false} role="img" {...props} />
)
