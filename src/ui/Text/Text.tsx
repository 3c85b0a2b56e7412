import type { TextStyle } from 'react-native'
import type { ThemeColors } from '@/core/theme/colors'
import type { ThemeTypography } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText, type BaseTextProps } from '../platform/BaseText'
import { WebLinks } from './WebLinks'

export type TextSize = 'small' | 'normal' | 'large'
export type TextWeight = 'normal' | 'bold' | 'light'

const FONT_SIZES: Record<TextSize, number> = { small: 12, normal: 14, large: 16 }
const TYPOGRAPHY = {
  normal: 'bodyMedium2',
  bold: 'bodyMedium2_Bold',
  light: 'bodyMedium2',
} as const satisfies Record<TextWeight, string>

/** Some colours are gradients. */
type TextColor = {
  [Name in keyof ThemeColors]: ThemeColors[Name] extends string ? Name : never
}[keyof ThemeColors]

type Props = BaseTextProps & {
  /** The theme's type in place of `size`; `weight` can still make it bold. */
  font?: keyof ThemeTypography
  color?: TextColor
  size?: TextSize
  weight?: TextWeight
  /** Web addresses in the text open when pressed. */
  enableLink?: boolean
}

export function Text({
  font,
  color = 'Gray01',
  size = 'normal',
  weight = 'normal',
  enableLink = false,
  style,
  children,
  ...props
}: Props) {
  const { colors, typography } = useAppTheme()
  const own: TextStyle = {
    color: colors[color],
    ...(!font && { fontSize: FONT_SIZES[size] }),
    ...(font && weight === 'bold' && { fontWeight: typography.bodyMedium2_Bold.fontWeight }),
  }
  return (
    <BaseText
      ellipsizeMode="tail"
      selectionColor={colors.Primary_Shade}
      {...props}
      style={[typography[font ?? TYPOGRAPHY[weight]], own, style]}
    >
      {enableLink ? <WebLinks>{children}</WebLinks> : children}
    </BaseText>
  )
}
