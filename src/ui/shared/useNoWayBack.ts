import { useIsFocused } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { useBackButton } from '@/ui/platform/useBackButton'
import type { HeaderNavigation } from './useScreenTitle'

const noWayBack = {
  headerLeft: () => null,
  headerBackVisible: false,
  gestureEnabled: false,
} satisfies NativeStackNavigationOptions

const wayBack: Record<keyof typeof noWayBack, undefined> = {
  headerLeft: undefined,
  headerBackVisible: undefined,
  gestureEnabled: undefined,
}

/** Keeps the user on a step that has to be finished, for as long as it is active. */
export function useNoWayBack(navigation: HeaderNavigation, isActive = true) {
  useBackButton(useIsFocused() && isActive, () => {})
  useLayoutEffect(() => {
    if (!isActive) return
    navigation.setOptions(noWayBack)
    return () => navigation.setOptions(wayBack)
  }, [navigation, isActive])
}
