import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useLayoutEffect } from 'react'

type Navigation = Pick<NavigationProp<ParamListBase>, 'setOptions'>

/** Titles a screen by what it is used for. Without a title it keeps the one that its stack gives it. */
export function useScreenTitle(navigation: Navigation, title?: string) {
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title })
  }, [navigation, title])
}
