import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

type TabPress = { preventDefault: () => void }

/** Hears each press on the tab that the screen stands in, while the screen is in view. */
export function useTabPress(listener: (event: TabPress) => void) {
  const navigation = useNavigation()
  const press = useEffectEvent((event: TabPress) => {
    if (navigation.isFocused()) listener(event)
  })
  useEffect(
    () => navigation.getParent()?.addListener('tabPress' as never, event => press(event)),
    [navigation],
  )
}
