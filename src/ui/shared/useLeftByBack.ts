import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

// The phone's own button and the header's.
const BACK = ['GO_BACK', 'POP']

/** Runs when the user leaves the screen by going back; a tab, a link or another account may close it too. */
export function useLeftByBack(onLeave: () => void) {
  const navigation = useNavigation()
  const leave = useEffectEvent(onLeave)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (BACK.includes(data.action.type)) leave()
      }),
    [navigation],
  )
}
