import { useIsFocused } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { useBackButton } from '@/ui/platform/useBackButton'
import type { HeaderNavigation } from './useScreenTitle'

const noWayBack: NativeStackNavigationOptions = {
  headerLeft: () => null,
  headerBackVisible: false,
  gestureEnabled: false,
}

/** Keeps the user on a step that has to be finished. */
export function useNoWayBack(navigation: HeaderNavigation, isActive = true) {
  useBackButton(useIsFocused() && isActive, () => {})
  useLayoutEffect(() => {
    if (isActive) navigation.setOptions(noWayBack)
  }, [navigation, isActive])
}
