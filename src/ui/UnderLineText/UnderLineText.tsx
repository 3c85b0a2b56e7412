import { useState } from 'react'
import {
  View,
  type ColorValue,
  type StyleProp,
  type TextLayoutEvent,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Text } from '../Text/Text'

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
  const [line, setLine] = useState({ x: 0, width: 0 })
  const followText = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    if (lines[0]) setLine({ x: lines[0].x, width: lines[0].width })
  }

  return (
    <View style={containerStyle}>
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
        <Text numberOfLines={1} adjustsFontSizeToFit style={textStyle} onTextLayout={followText}>
          {text}
        </Text>
      </View>
    </View>
  )
}
