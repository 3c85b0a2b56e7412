import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { HeaderNavigation } from './useScreenTitle'

/** The ground of the settings, for a form that opens from there: its header takes it by itself. */
export function useSettingsGround(navigation: HeaderNavigation, isActive = true) {
  const { colors, settingsNavigationColor } = useAppTheme()
  useLayoutEffect(() => {
    const options: NativeStackNavigationOptions = settingsNavigationColor
    if (isActive) navigation.setOptions(options)
  }, [navigation, isActive, settingsNavigationColor])

  if (!isActive) return undefined
  return {
    page: settingsNavigationColor.headerStyle,
    // The usual one would be lost on this ground.
    disabledButton: { backgroundColor: colors.Gray07 },
  }
}
