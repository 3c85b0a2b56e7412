import { useState } from 'react'
import {
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type TextLayoutEvent,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText } from '../platform/BaseText'

type Props = {
  text?: string
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Thickness of the bar. */
  lineHeight?: number
  lineColor?: ColorValue
  lineBottomOffset?: number
  /** By how much the bar is wider than the text. */
  lineExtraWidth?: number
}

/** A text with a bar behind its lower part, like the stroke of a highlighter. */
export function UnderLineText({
  text,
  textStyle,
  containerStyle,
  lineHeight = 0,
  lineColor,
  lineBottomOffset = 0,
  lineExtraWidth = 0,
}: Props) {
  const { colors, typography } = useAppTheme()
  const [line, setLine] = useState({ x: 0, width: 0 })
  const followText = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    if (lines[0]) setLine({ x: lines[0].x, width: lines[0].width })
  }
  // A text as high as its letters takes the bar along when it shrinks; its place keeps the line's height.
  const { lineHeight: height, ...letters } = StyleSheet.flatten([
    typography.bodyMedium2,
    { color: colors.Gray01 },
    textStyle,
  ])

  return (
    <View style={containerStyle}>
      <View style={{ minHeight: height, justifyContent: 'center' }}>
        <View>
          <View
            style={{
              position: 'absolute',
              bottom: lineBottomOffset,
              left: line.x - lineExtraWidth / 2,
              width: line.width + lineExtraWidth,
              height: lineHeight,
              borderRadius: lineHeight / 2,
              backgroundColor: lineColor,
            }}
          />
          <BaseText
            numberOfLines={1}
            adjustsFontSizeToFit
            style={letters}
            onTextLayout={followText}
          >
            {text}
          </BaseText>
        </View>
      </View>
    </View>
  )
}
