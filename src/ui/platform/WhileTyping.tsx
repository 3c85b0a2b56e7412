import type { ViewProps } from 'react-native'
import { View } from 'react-native'

/** Around buttons that are pressed while a figure is still being typed: the field keeps the focus. */
export const WhileTyping = (props: ViewProps) => <View {...props} />
