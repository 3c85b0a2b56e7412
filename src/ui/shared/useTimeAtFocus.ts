import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { SECOND } from '@/core/config/time'
import { useReturnToApp } from './useReturnToApp'

/**
 * When the screen last came into view, in milliseconds, also with the whole app. Whatever a clock gives while
 * a screen is drawn is kept for as long as the screen, so "today" has to be reckoned from this.
 */
export function useTimeAtFocus() {
  const navigation = useNavigation()
  const [time, setTime] = useState(Date.now)
  useFocusEffect(
    useCallback(() => {
      const now = Date.now()
      // A screen that has just been made needn't be drawn twice.
      setTime(last => (now - last < SECOND ? last : now))
    }, []),
  )
  useReturnToApp(() => {
    if (navigation.isFocused()) setTime(Date.now())
  })
  return time
}
