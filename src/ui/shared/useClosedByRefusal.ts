import { useIsFocused, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { Alert } from '@/core/feedback/Alert'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { isTokenRefused, refusalOf } from '@/core/http/results'
import { leaveStack } from '@/core/navigation/leaveStack'

/**
 * Closes the screen of something that the service refuses to show, or to show any longer. The load raises
 * the refusal without a word: the cache would tell it once, and the screen has to each time.
 */
export function useClosedByRefusal(
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>,
  error: unknown,
  forget: () => void,
) {
  const refusal = refusalOf(error)
  const isFocused = useIsFocused()
  const close = useEffectEvent(() => {
    if (!refusal || isTokenRefused(refusal) || !isFocused) return
    // It was about this screen.
    Alert.withdrawQuestion()
    apiErrorAlert(refusal)
    leaveStack(navigation)
    forget()
  })
  useEffect(() => close(), [refusal, isFocused])
}
