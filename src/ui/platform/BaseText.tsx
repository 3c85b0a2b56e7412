import { use, type Ref } from 'react'
import {
  PixelRatio,
  StyleSheet,
  Text,
  type StyleProp,
  type TextProps,
  type TextStyle,
} from 'react-native'
import { SheetHeading } from './SheetHeading'
import { sizeKeptByFit } from './sizeKeptByFit'

/** Without the smallest size of a text that shrinks: Android knows none. */
export type BaseTextProps = Omit<TextProps, 'minimumFontScale'> & { ref?: Ref<Text> }

function fitted(style: StyleProp<TextStyle>) {
  const { fontSize, padding, paddingVertical = padding } = StyleSheet.flatten(style) ?? {}
  return [
    // Rounded to pixels, a text may become one lower than its line, and would shrink to the smallest size.
    paddingVertical === undefined && { paddingBottom: 1 / PixelRatio.get() },
    style,
    fontSize !== undefined && { fontSize: sizeKeptByFit(fontSize) },
  ]
}

/** The text under every other one. It ignores the system's font size, since the app's sizes are fixed. */
export const BaseText = (props: BaseTextProps) => (
  <Text
    ref={props.role === 'heading' ? use(SheetHeading) : undefined}
    allowFontScaling={false}
    role={props.onPress ? 'link' : undefined}
    // A text doesn't know the other name of it, as a view does.
    accessibilityLiveRegion={props['aria-live'] === 'polite' ? 'polite' : undefined}
    {...props}
    style={props.adjustsFontSizeToFit ? fitted(props.style) : props.style}
  />
)
