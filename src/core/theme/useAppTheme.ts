import { createContext, createElement, use, type ReactNode } from 'react'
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

const themeOf = (scheme?: string | null) => appThemes[scheme ?? ''] ?? lightTheme

// Every text and icon asks for the theme: one place follows the device and the user's choice for all.
export function ThemeProvider({ children }: { children: ReactNode }) {
  return createElement(ThemeContext, { value: themeOf(useAppColorScheme()) }, children)
}

/** The theme of a home-screen widget, which has a choice of its own. */
export function useWidgetTheme(theme = 'system') {
  const ofDevice = useColorScheme()
  return themeOf(theme === 'system' ? ofDevice : theme)
}

/** Draws what is in it in another theme than the app's. */
export const OwnTheme = ({ theme, children }: { theme: AppTheme; children: ReactNode }) =>
  createElement(ThemeContext, { value: theme }, children)

export const useAppTheme = () => use(ThemeContext)

type Factory<T> = (theme: AppTheme) => T
const sheets = new WeakMap<Factory<unknown>, WeakMap<AppTheme, unknown>>()

/** The sheet that a factory makes for a theme: made once, however many rows of a list need it. */
export function useThemeStyleSheetProvided<T>(theme: AppTheme, factory: Factory<T>) {
  const made = sheets.get(factory) ?? new WeakMap<AppTheme, unknown>()
  if (!made.has(theme)) sheets.set(factory, made.set(theme, factory(theme)))
  return made.get(theme) as T
}

export const useThemeStyleSheet = <T>(factory: Factory<T>) =>
  useThemeStyleSheetProvided(useAppTheme(), factory)
