/*
 * Defines the light and the dark theme and the fixed measures that go with them. Both themes take
 * their layout pieces from one shared object and add their own colours, typography and gradients.
 * `appThemes` finds a theme by the name of its scheme. The theme objects are made once, when the
 * module loads, and style sheets are cached by their identity, so a theme copied on each draw
 * would have its sheets made again each time.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { darkColors, lightColors, type ThemeColors } from './colors'
import { darkTypography, lightTypography, type ThemeTypography } from './typography'

type ThemeScheme = 'light' | 'dark'
type Gradient = readonly [string, string]
type LeaderboardColors = {
  main: Gradient
  copyLeaders: Gradient
  /**
   * A league added here must get a gradient in both themes, or they no longer compile.
   */
  league: Readonly<Record<'default' | 'bitmex' | 'bithumb' | 'bybit' | 'blofin', Gradient>>
}

export type AppTheme = {
  scheme: ThemeScheme
  /**
   * Says the same as `scheme`, but the type doesn't tie the two together: a new theme has to set
   * both to match.
   */
  isDark: boolean
  colors: ThemeColors
  leaderboardColors: LeaderboardColors
  settingsNavigationColor: { headerStyle: { backgroundColor: string } }
  cardHor: ViewStyle
  typography: ThemeTypography
  absolute: ViewStyle & TextStyle
}

/**
 * `satisfies` checks the styles and keeps "row" and "absolute" as literal types; widened to
 * string, they wouldn't fit `AppTheme` when spread below.
 */
const shared = {
  cardHor: { flexDirection: 'row', alignItems: 'center' },
  absolute: { position: 'absolute', top: 0, left: 0, bottom: 0, right: 0 },
} satisfies Partial<AppTheme>

const lightSunset: Gradient = ['#FFC93F', '#F14434']
const darkSunset: Gradient = ['#EDAA22', '#DF3527']

export const lightTheme: AppTheme = {
  ...shared,
  scheme: 'light',
  isDark: false,
  colors: lightColors,
  typography: lightTypography,
  settingsNavigationColor: { headerStyle: { backgroundColor: lightColors.Gray08 } },
  leaderboardColors: {
    main: ['#30BA80', '#2A8591'],
    copyLeaders: ['#30ACE1', '#3763D3'],
    league: {
      default: ['#536FFA', '#7C35C2'],
      bitmex: ['#FF0504', '#125BFF'],
      bithumb: lightSunset,
      bybit: lightSunset,
      blofin: lightSunset,
    },
  },
}

export const darkTheme: AppTheme = {
  ...shared,
  scheme: 'dark',
  isDark: true,
  colors: darkColors,
  typography: darkTypography,
  settingsNavigationColor: { headerStyle: { backgroundColor: darkColors.Background } },
  leaderboardColors: {
    main: ['#22825A', '#1E5E66'],
    copyLeaders: ['#278AB4', '#2D51AA'],
    league: {
      default: ['#536FFA', '#7C35C2'],
      bitmex: ['#CB1515', '#1348C8'],
      bithumb: darkSunset,
      bybit: darkSunset,
      blofin: darkSunset,
    },
  },
}

/**
 * The keys are plain strings and the value may be undefined, so a caller has to handle a name
 * without a theme. "system" is such a name and must be resolved to the device's scheme first.
 */
export const appThemes: Readonly<Record<string, AppTheme | undefined>> = {
  light: lightTheme,
  dark: darkTheme,
}

export const spacing = {
  spacing_01: 1,
  spacing_02: 2,
  spacing_03: 3,
  spacing_05: 5,
  spacing_07: 7,
  spacing_10: 10,
  spacing_15: 15,
  spacing_20: 20,
  spacing_30: 30,
  spacing_50: 50,
} as const

export const rounded = {
  radius_none: 0,
  radius_03: 3,
  radius_05: 5,
  radius_10: 10,
  radius_15: 15,
  radius_20: 20,
  radius_full: 9999,
} as const

/** `tabletCut` is the width of the window from which on there is room for a tablet's layout. */
export const size = { tabletCut: 600 } as const
