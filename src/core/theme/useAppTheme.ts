import { createContext, createElement, use, useMemo, type ReactNode } from 'react'
import { useColorScheme } from 'react-native'
import { useStoredString } from '@/core/storage/bindings'
import { appThemes, lightTheme, type AppTheme } from './theme'

export const DISPLAY_THEMES = ['system', 'light', 'dark'] as const
type DisplayTheme = (typeof DISPLAY_THEMES)[number]

const KEY_THEME = 'app-theme'

export function useAppColorSchemeChanger() {
  const [stored, setColorScheme] = useStoredString(KEY_THEME)
  return {
    colorScheme: (stored || 'system') as DisplayTheme,
    setColorScheme: setColorScheme as (theme: DisplayTheme) => void,
  }
}

/** The user's choice of "system", "light" or "dark". */
export const useAppColorSettings = () => useAppColorSchemeChanger().colorScheme

/** The scheme in force, empty when the device names none. */
export function useAppColorScheme() {
  const ofDevice = useColorScheme()
  const chosen = useAppColorSettings()
  return chosen === 'system' ? ofDevice : chosen
}

const ThemeContext = createContext(lightTheme)

// Every text and icon asks for the theme: one place follows the device and the user's choice for all.
export function ThemeProvider({ children }: { children: ReactNode }) {
  const theme = appThemes[useAppColorScheme() ?? ''] ?? lightTheme
  return createElement(ThemeContext, { value: theme }, children)
}

export const useAppTheme = () => use(ThemeContext)

// Styles are compared by identity down the tree, so these two promise the same sheet for a theme.
export const useThemeStyleSheetProvided = <T>(theme: AppTheme, factory: (theme: AppTheme) => T) =>
  useMemo(() => factory(theme), [theme, factory])

export const useThemeStyleSheet = <T>(factory: (theme: AppTheme) => T) =>
  useThemeStyleSheetProvided(useAppTheme(), factory)
