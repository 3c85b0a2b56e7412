import { useNavigation, type NavigationAction } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

// The header's button, or the phone's own. A screen that closes by itself names its stack, by `leaveStack`.
const isBack = ({ type, target }: NavigationAction) =>
  type === 'POP' || (type === 'GO_BACK' && target === undefined)

/** Runs when the user leaves the screen by going back; it may also close by itself, by a tab, a link or another account. */
export function useLeftByBack(onLeave: () => void) {
  const navigation = useNavigation()
  const leave = useEffectEvent(onLeave)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (isBack(data.action)) leave()
      }),
    [navigation],
  )
}
