import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

const ONE_SECOND = 1000

/**
 * When the screen last came into view, in milliseconds. Whatever a clock gives while a screen is drawn is
 * kept for as long as the screen, so "today" has to be reckoned from this.
 */
export function useTimeAtFocus() {
  const [time, setTime] = useState(Date.now)
  useFocusEffect(
    useCallback(() => {
      const now = Date.now()
      // A screen that has just been made needn't be drawn twice.
      setTime(last => (now - last < ONE_SECOND ? last : now))
    }, []),
  )
  return time
}
