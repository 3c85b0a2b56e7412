import type { ComponentProps } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText, type BaseTextProps } from '../platform/BaseText'
import type { Text } from '../Text/Text'
import { runsOf, type MarkupRun } from './markup'
import { openTagLink } from './openTagLink'

type TextProps = ComponentProps<typeof Text>

type Props = Pick<
  BaseTextProps,
  'numberOfLines' | 'adjustsFontSizeToFit' | 'onLayout' | 'onTextLayout'
> & {
  /** May hold markup. */
  children?: string
  /** Without them it looks like the text around it. */
  font?: TextProps['font']
  color?: TextProps['color']
  style?: StyleProp<TextStyle>
  /** Runs when a marked part without a link is pressed. */
  onPress?: () => void
}

const COLORS: Readonly<Record<string, Exclude<keyof ThemeColors, 'Pro'> | undefined>> = {
  primary: 'Primary_Shade',
  gray: 'Gray02',
  red: 'Red_Shade',
  blue: 'Blue_Shade',
  white: 'White',
}

function styleOf(attributes: NonNullable<MarkupRun['attributes']>, colors: ThemeColors): TextStyle {
  const color = COLORS[attributes.color ?? '']
  return {
    ...(attributes.bold && { fontWeight: 'bold' }),
    ...(color && { color: colors[color] }),
    ...(attributes.underline && { textDecorationLine: 'underline' }),
  }
}

/** A text whose marked parts are bold, coloured or underlined, and open something when pressed. */
export function TagStyleText({ children = '', font, color, style, onPress, ...props }: Props) {
  const { colors, typography } = useAppTheme()
  return (
    <BaseText
      {...props}
      style={[font && typography[font], color && { color: colors[color] }, style]}
    >
      {runsOf(children).map(({ text, attributes }, at) => {
        if (!attributes) return text
        const { link } = attributes
        return (
          <BaseText
            key={at}
            style={styleOf(attributes, colors)}
            onPress={link ? () => openTagLink(link) : onPress}
            suppressHighlighting
          >
            {text}
          </BaseText>
        )
      })}
    </BaseText>
  )
}
