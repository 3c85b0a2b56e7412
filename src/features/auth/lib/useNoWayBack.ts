/*
 * Takes away the ways back from a screen, in its header, by gesture and by the back button, while
 * `isActive` is true.
 */
import { useIsFocused, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { useLayoutEffect } from 'react'
import { useBackButton } from '@/ui/platform/useBackButton'

type Navigation = Pick<NavigationProp<ParamListBase>, 'setOptions'>

const noWayBack: NativeStackNavigationOptions = {
  headerLeft: () => null,
  headerBackVisible: false,
  gestureEnabled: false,
}

/** Keeps the user on a step that has to be finished. */
export function useNoWayBack(navigation: Navigation, isActive = true) {
  // The empty handler does nothing on a press. It asks for focus so that a covered screen doesn't
  // claim the button.
  useBackButton(useIsFocused() && isActive, () => {})
  useLayoutEffect(() => {
    if (isActive) navigation.setOptions(noWayBack)
  }, [navigation, isActive])
}
