import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import type { ApiKeyCheckResult, ApiKeyInput } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { registrationOf } from '@/core/exchanges/registerKey'
import { ApiStatus } from '@/core/http/api'
import { failureText, reasonOf, refusalOf, tellOfFailure } from '@/core/http/results'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import { navigate } from '@/core/navigation/navigation'
import { mayBeDone } from '@/core/session/sendOnce'
import { sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { checkKey } from './checkKey'
import { helpWithKey } from './helpWithKey'
import { useKeyRegistration } from './useKeyRegistration'
import { useWayToPortfolio } from './useWayToPortfolio'

type View =
  | { screen: 'loading' }
  | { screen: 'success'; keyCheckedRes: ApiKeyCheckResult; keyId?: string }
  | { screen: 'error'; errorStatus?: number; errorText?: string }

const LOADING: View = { screen: 'loading' }

const { UnknownErrorFromExchange } = ApiStatus

/** What stays in view of a check that failed. That an exchange is slow is said in the app's words. */
function viewOf(failure: unknown): View {
  const { status: errorStatus, error } = refusalOf(failure) ?? {}
  const errorText = errorStatus === UnknownErrorFromExchange ? undefined : error
  return { screen: 'error', errorStatus, errorText }
}

/** Whether a key that was added lacks nothing. */
const isAllClear = (result: ApiKeyCheckResult) =>
  result.is_valid &&
  result.can_see_transfers &&
  result.has_order_permission &&
  result.ip_set !== false &&
  result.pro_ip_set !== false

/** Asks the exchange about a typed key, registers it if it may be, and takes the user on from there. */
export function useApiKeyCheck(
  navigation: ScreenProps<'ApiCheckKey'>['navigation'],
  keyInfo: ApiKeyInput,
) {
  const { key: routeKey } = useRoute()
  const exchange = useExchange(keyInfo.exchange)
  const [view, setView] = useState(LOADING)
  const [isRetried, setIsRetried] = useState(false)
  const { isHere, register, findConnected } = useKeyRegistration(keyInfo)
  const { isLeaving, leave } = useWayToPortfolio(navigation, keyInfo)
  const { run } = useOneAtATime()

  /** `status` says what can be done after a failure. */
  const connect = (status?: number) =>
    register((failure, about) => {
      // This page says it by itself.
      if (!isHere() || !navigation.isFocused()) tellOfFailure(failure, about)
      const errorStatus = status ?? refusalOf(failure)?.status
      setView({ screen: 'error', errorStatus, errorText: failureText(failure, about) })
    })

  const check = async () => {
    setView(LOADING)
    // Whoever has gone back and pressed again would hear that their own key is known already.
    const mayBeConnected = await mayBeDone(registrationOf(keyInfo))
    if (!isHere()) return
    let result
    try {
      result = await checkKey(keyInfo)
    } catch (failure) {
      const connectedId = mayBeConnected ? await findConnected(failure) : undefined
      if (connectedId !== undefined) return leave(connectedId, false)
      sendEventError('api_create__key_check_api_failed', {
        exchange: keyInfo.exchange,
        error: reasonOf(failure),
      })
      return setView(viewOf(failure))
    }
    sendEventProcess('api_create__key_check_api_succeed')
    if (!result.can_add) return setView({ screen: 'success', keyCheckedRes: result })
    const key = await connect()
    if (!key) return
    leaveKeyRegistration(false, routeKey)
    setView({ screen: 'success', keyCheckedRes: result, keyId: key.id })
    if (isAllClear(result)) leave(key.id)
  }

  const connectAndWait = async () => {
    setView(LOADING)
    if (!(await connect(UnknownErrorFromExchange))) return
    const isInView = navigation.isFocused()
    leaveKeyRegistration(true, routeKey)
    if (isInView) navigate(SCREEN.ApiList)
  }

  const start = useEffectEvent(() => void run(check))
  useEffect(() => start(), [])

  return {
    ...view,
    ...helpWithKey(exchange),
    exchangeName: keyInfo.exchange,
    exchange,
    isRetried,
    isLeaving,
    sendToProfileMine: () => leave(view.screen === 'success' ? view.keyId : undefined),
    onRetryCheckKey() {
      setIsRetried(true)
      void run(check)
    },
    handleConnectAndWait: () => void run(connectAndWait),
  }
}
