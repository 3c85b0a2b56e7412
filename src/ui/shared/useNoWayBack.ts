import { useIsFocused } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { backButton } from '@/core/device/backButton'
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
  const isFocused = useIsFocused()
  const isClosed = useEffectEvent(() => isActive)
  useEffect(() => {
    // From the first moment on: a sheet that is opened later is asked before, and closes.
    if (isFocused) return backButton.listen(() => isClosed())
  }, [isFocused])
  useLayoutEffect(() => {
    if (!isActive) return
    navigation.setOptions(noWayBack)
    return () => navigation.setOptions(wayBack)
  }, [navigation, isActive])
}
