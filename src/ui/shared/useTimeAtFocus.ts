import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { SECOND } from '@/core/config/time'
import { appState } from '@/core/device/appState'
import { serviceTime } from '@/core/http/serviceTime'

/**
 * When the screen last came into view, in milliseconds, also with the whole app: for what is looked up again
 * then. What only has to follow the clock takes `useOverTime`.
 */
export function useTimeAtFocus() {
  const navigation = useNavigation()
  const [time, setTime] = useState(serviceTime)
  useFocusEffect(
    useCallback(() => {
      const now = serviceTime()
      // A screen that has just been made needn't be drawn twice.
      setTime(last => (Math.abs(now - last) < SECOND ? last : now))
    }, []),
  )
  useEffect(
    () =>
      appState.listen(state => {
        if (state === 'active' && navigation.isFocused()) setTime(serviceTime())
      }),
    [navigation],
  )
  return time
}
