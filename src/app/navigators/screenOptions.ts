import { DarkTheme, DefaultTheme, type RouteProp, type Theme } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { Platform } from 'react-native'
import type { AppParams } from '@/app/routes'
import { darkTheme, lightTheme, type AppTheme } from '@/core/theme/theme'
import { screenHeader } from './screenHeader'

export const navigatorScreenOptions = (
  { colors, isDark }: AppTheme,
  headerShadowVisible = false,
): NativeStackNavigationOptions => ({
  ...screenHeader,
  animation: 'none',
  headerBackButtonDisplayMode: 'minimal',
  headerShadowVisible,
  headerStyle: { backgroundColor: colors.Background },
  headerTintColor: colors.Gray01,
  headerTitleAlign: 'center',
  statusBarStyle: isDark ? 'light' : 'dark',
})

// The navigator has a font of its own for the browser; everything else there is set in the system's.
const inSystemFont = ({ fonts }: Theme): Theme['fonts'] => {
  const style = (name: keyof Theme['fonts']) => ({ ...fonts[name], fontFamily: 'System' })
  return {
    regular: style('regular'),
    medium: style('medium'),
    bold: style('bold'),
    heavy: style('heavy'),
  }
}

const navigatorTheme = (base: Theme, { colors }: AppTheme): Theme => ({
  ...base,
  fonts: Platform.OS === 'web' ? inSystemFont(base) : base.fonts,
  colors: {
    ...base.colors,
    primary: colors.Primary,
    background: colors.Background,
    card: colors.Container,
    border: colors.Gray07,
  },
})

export const navigatorThemes = {
  light: navigatorTheme(DefaultTheme, lightTheme),
  dark: navigatorTheme(DarkTheme, darkTheme),
}

/** A caller titles a screen by passing `title`; the default stands in for a missing or an empty one. */
export function stackOptionsTitle(
  route: RouteProp<AppParams>,
  _navigation: unknown,
  defaultTitle: string,
  options: NativeStackNavigationOptions = {},
): NativeStackNavigationOptions {
  const title = (route.params as { title?: unknown } | undefined)?.title
  return { ...options, title: typeof title === 'string' && title ? title : defaultTitle }
}
