import { use, type Ref } from 'react'
import { Text, type TextProps } from 'react-native'
import { SheetHeading } from './SheetHeading'

export type BaseTextProps = TextProps & { ref?: Ref<Text> }

/** The text under every other one. It ignores the system's font size, since the app's sizes are fixed. */
export const BaseText = (props: BaseTextProps) => (
  <Text
    ref={props.role === 'heading' ? use(SheetHeading) : undefined}
    allowFontScaling={false}
    role={props.onPress ? 'link' : undefined}
    // A text doesn't know the other name of it, as a view does.
    accessibilityLiveRegion={props['aria-live'] === 'polite' ? 'polite' : undefined}
    {...props}
  />
)
