import type { Ref } from 'react'
import { Text, type TextProps } from 'react-native'

export type BaseTextProps = TextProps & { ref?: Ref<Text> }

/** The text under every other one. It ignores the system's font size, since the app's sizes are fixed. */
export const BaseText = (props: BaseTextProps) => (
  <Text allowFontScaling={false} role={props.onPress ? 'link' : undefined} {...props} />
)
