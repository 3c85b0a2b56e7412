import { StyleSheet, type TextStyle } from 'react-native'

const style = (
  fontWeight: TextStyle['fontWeight'],
  fontSize: number,
  lineHeight: number,
): TextStyle => ({
  fontWeight,
  fontSize,
  lineHeight,
  letterSpacing: -0.04,
  includeFontPadding: false,
})

// As a style sheet, which a browser draws by classes: nearly every text has one of these.
export const lightTypography = StyleSheet.create({
  display1: style('700', 40, 48),
  display2: style('700', 24, 30),
  display3: style('700', 20, 24),
  display4: style('700', 35, 40),
  headline: style('600', 18, 23),
  bodyTitle: style('600', 16, 22),
  bodyLarge: style('400', 16, 21),
  bodyMedium1_Bold: style('600', 15, 21),
  bodyMedium1: style('400', 15, 21),
  bodyMedium2_Bold: style('600', 14, 20),
  bodyMedium2: style('400', 14, 20),
  bodySmall: style('400', 13, 18),
  caption1: style('400', 12, 16),
  caption2: style('400', 11, 13),
  caption3: style('400', 10, 12),
  badge: style('600', 10, 12),
  badge2: style('400', 9, 12),
})

export type ThemeTypography = Readonly<Record<keyof typeof lightTypography, TextStyle>>

export const darkTypography: ThemeTypography = StyleSheet.create({
  ...lightTypography,
  display1: style('600', 40, 48),
  display2: style('600', 24, 30),
  display3: style('600', 20, 24),
})
