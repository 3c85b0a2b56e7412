import type { StyleProp, TextStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText } from '../platform/BaseText'
import { parseGradientMarkup } from './gradientMarkup'
import { GradientText } from './GradientText'

type Props = {
  /** May hold `gradient` elements, which name a colour set and a size. */
  children: string
  style?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  gradientTextStyle?: StyleProp<TextStyle>
  /** Gradient spans shrink to fit. */
  shouldTruncate?: boolean
  /** The line limit of each gradient span. */
  numberOfLine?: number
}

export function GradientStyleText({
  children,
  style,
  textStyle,
  gradientTextStyle,
  shouldTruncate,
  numberOfLine,
}: Props) {
  const pieces = parseGradientMarkup(children, useAppTheme())
  return (
    <BaseText style={style}>
      {pieces.map((piece, index) => {
        if (piece.kind === 'plain') {
          return (
            <BaseText key={index} style={textStyle}>
              {piece.text}
            </BaseText>
          )
        }
        const props = {
          style: [piece.size, gradientTextStyle],
          numberOfLines: numberOfLine,
          adjustsFontSizeToFit: shouldTruncate,
          children: piece.text,
        }
        return piece.colors ? (
          <GradientText key={index} colors={piece.colors} {...props} />
        ) : (
          <BaseText key={index} {...props} />
        )
      })}
    </BaseText>
  )
}
