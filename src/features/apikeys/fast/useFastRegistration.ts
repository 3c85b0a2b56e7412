import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { wait } from '@/core/config/time'
import { tellOfNewKey } from '@/core/exchanges/aboutKey'
import { apiPostRegisterFastApiKey } from '@/core/exchanges/apiKeys'
import { registerMadeKey, useIsKeyBeingMade } from '@/core/exchanges/registerKey'
import { NoAnswerError } from '@/core/http/client'
import { reasonOf, refusalOf, tellOfFailure, UnknownEnd, type About } from '@/core/http/results'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import { signedInId, whenCurrent } from '@/core/session/currentUser'
import { sendEventError, sendEventProcess } from '@/core/telemetry/events'
import type { ApiCreateContextValue } from '../create/ApiCreateContext'

export type FastApiState = 'verify' | 'complete' | 'error'

type Progress = {
  activeState: FastApiState
  /** The bar has run to its end, so that the result may be told. */
  isShown: boolean
  keyId?: string
  errorStatus?: number
}

const begun: Progress = { activeState: 'verify', isShown: false }
const RESULT_DELAY_MS = 1200

/** Turns the code that an exchange returned into a key, once, as soon as its tab is in view. */
export function useFastRegistration(context: ApiCreateContextValue) {
  const { exchange, authCode, resetAuthCode, isQuickLogin } = context
  const [progress, setProgress] = useState(begun)
  // A newer code waits for the answer to the one before.
  const isBusy = useIsKeyBeingMade(exchange.name)
  const sent = useRef<string>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const navigation = useNavigation()
  const { key: routeKey } = useRoute()
  /** The code whose progress is drawn. */
  const drawn = useRef<string>(undefined)
  useEffect(() => {
    drawn.current = isQuickLogin ? authCode : undefined
    return () => {
      drawn.current = undefined
    }
  }, [authCode, isQuickLogin])
  const isInView = (code: string) => drawn.current === code && navigation.isFocused()

  const end = (code: string, result: Omit<Progress, 'isShown'>) => {
    // A newer code has begun anew.
    if (sent.current !== code) return
    setProgress({ ...result, isShown: false })
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setProgress({ ...result, isShown: true }), RESULT_DELAY_MS)
  }

  const fail = (code: string, failure: unknown, about?: About) => {
    const refusal = refusalOf(failure)
    if (refusal) {
      const { status, error } = refusal
      sendEventError('api_create__fast_api_key_oauth_fail', { error: status, msg: error })
    } else {
      sendEventError('api_create__fast_api_key_oauth_error', { error: reasonOf(failure) })
    }
    // The page says by itself why the exchange has refused.
    if (failure instanceof NoAnswerError || !isInView(code)) tellOfFailure(failure, about)
    // The page would call it a failure, which nobody knows.
    if (failure instanceof UnknownEnd && sent.current === code) resetAuthCode()
    else end(code, { activeState: 'error', errorStatus: refusal?.status })
  }

  const register = useEffectEvent(async (code: string) => {
    const userId = signedInId()
    const data = await registerMadeKey(
      exchange.name,
      () => apiPostRegisterFastApiKey(exchange.name, code),
      (failure, about) => fail(code, failure, about),
    )
    if (!data) return
    sendEventProcess('api_create__fast_api_key_oauth_success')
    // Whoever goes back now isn't asked again for what is done.
    leaveKeyRegistration(false, routeKey)
    end(code, { activeState: 'complete', keyId: data.key_id })
    await wait(RESULT_DELAY_MS)
    await whenCurrent(userId)
    if (!isInView(code)) tellOfNewKey({ exchange: exchange.name })
  })

  useEffect(() => {
    if (!authCode || !isQuickLogin || isBusy || sent.current === authCode) return
    sent.current = authCode
    clearTimeout(timer.current)
    setProgress(begun)
    void register(authCode)
  }, [authCode, isQuickLogin, isBusy])

  return progress
}
