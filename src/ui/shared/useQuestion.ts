import { useEffect, useRef } from 'react'
import { Alert, type AlertOptions } from '@/core/feedback/Alert'

/**
 * Asks before something is done. The question goes with what has asked it, or once that `isPossible` no
 * more: nobody could answer it truly.
 */
export function useQuestion(isPossible = true) {
  const isAsked = useRef(false)
  useEffect(
    () => () => {
      if (isAsked.current) Alert.withdrawQuestion()
      isAsked.current = false
    },
    [isPossible],
  )
  return (question: Omit<AlertOptions, 'type' | 'isOutdated' | 'onDismiss'>) => {
    // The second press of two.
    if (isAsked.current) return
    isAsked.current = true
    Alert.show({
      ...question,
      type: 'optional',
      isOutdated: () => !isAsked.current,
      onDismiss() {
        isAsked.current = false
      },
    })
  }
}
