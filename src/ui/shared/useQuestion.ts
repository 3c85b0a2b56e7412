import { useEffect, useRef } from 'react'
import { Alert, type AlertOptions } from '@/core/feedback/Alert'

/**
 * Asks before something is done. The question goes with what has asked it, or once its `subject` has changed,
 * such as the positions that it names: nobody could answer it truly.
 */
export function useQuestion(subject?: string | boolean) {
  const isAsked = useRef(false)
  useEffect(
    () => () => {
      if (isAsked.current) Alert.withdrawQuestion()
      isAsked.current = false
    },
    [subject],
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
