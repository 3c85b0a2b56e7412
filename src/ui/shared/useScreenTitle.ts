import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

/** Of a screen's navigation, what changes its own header. */
export type HeaderNavigation = Pick<NavigationProp<ParamListBase>, 'setOptions'>

/** Titles a screen by what it is used for. Without a title it keeps the one that its stack gives it. */
export function useScreenTitle(navigation: HeaderNavigation, title?: string) {
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title })
  }, [navigation, title])
}
