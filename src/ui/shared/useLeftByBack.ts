import { useNavigation, type NavigationAction } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

// The header's button, or the phone's own. A screen that closes by itself names its stack, by `leaveStack`.
const isBack = ({ type, target }: NavigationAction) =>
  type === 'POP' || (type === 'GO_BACK' && target === undefined)

/**
 * Runs when the user leaves the screen by going back; a tab, a link, another account or the screen itself may close
 * it too.
 */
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
