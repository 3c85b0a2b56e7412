import { Platform, StyleSheet, type TextStyle } from 'react-native'

const ANDROID_9 = 28

/** Of bold text. Before Android 9 whatever is lighter than 700 isn't bold at all. */
export const boldWeight = Number(Platform.Version) < ANDROID_9 ? '700' : '600'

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
  headline: style(boldWeight, 18, 23),
  bodyTitle: style(boldWeight, 16, 22),
  bodyLarge: style('400', 16, 21),
  bodyMedium1_Bold: style(boldWeight, 15, 21),
  bodyMedium1: style('400', 15, 21),
  bodyMedium2_Bold: style(boldWeight, 14, 20),
  bodyMedium2: style('400', 14, 20),
  bodySmall: style('400', 13, 18),
  caption1: style('400', 12, 16),
  caption2: style('400', 11, 13),
  caption3: style('400', 10, 12),
  badge: style(boldWeight, 10, 12),
  badge2: style('400', 9, 12),
})

export type ThemeTypography = Readonly<Record<keyof typeof lightTypography, TextStyle>>

export const darkTypography: ThemeTypography = StyleSheet.create({
  ...lightTypography,
  display1: style(boldWeight, 40, 48),
  display2: style(boldWeight, 24, 30),
  display3: style(boldWeight, 20, 24),
})
