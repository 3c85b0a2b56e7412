import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import { tellOfNewKey } from '@/core/exchanges/aboutKey'
import type { ApiKeyCheckResult, ApiKeyInput } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { connectedKeyId, registerKey, registrationOf } from '@/core/exchanges/registerKey'
import { ApiStatus } from '@/core/http/api'
import { failureText, reasonOf, refusalOf, tellOfFailure } from '@/core/http/results'
import { openWeb } from '@/core/links/openWeb'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import { navigate, navigationPopToTop } from '@/core/navigation/navigation'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { mayBeDone } from '@/core/session/sendOnce'
import { reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'
import { cellStore, hasSeenNewKeyTooltipKey } from '@/core/state/cells'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { openGuide } from '../shared/openGuide'
import { checkKey } from './checkKey'

type View =
  | { screen: 'loading' }
  | { screen: 'success'; keyCheckedRes: ApiKeyCheckResult }
  | { screen: 'error'; errorStatus?: number; errorText?: string }

const LOADING: View = { screen: 'loading' }

const { UnknownErrorFromExchange } = ApiStatus

/** What stays in view of a check that failed. That an exchange is slow is said in the app's words. */
function viewOf(failure: unknown): View {
  const { status: errorStatus, error } = refusalOf(failure) ?? {}
  const errorText = errorStatus === UnknownErrorFromExchange ? undefined : error
  return { screen: 'error', errorStatus, errorText }
}

const isAllClear = (result: ApiKeyCheckResult) =>
  result.can_add &&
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
  const exchangePage = exchange?.guide?.register_link
  const [view, setView] = useState(LOADING)
  const [isRetried, setIsRetried] = useState(false)
  const [isSameUser] = useState(rememberUser)
  const keyId = useRef('')
  const isMounted = useIsMounted()
  const asking = useOneAtATime()
  const leaving = useOneAtATime()

  /** Tells whether the key is connected and the user still here. `status` says what can be done after a failure. */
  const register = async (status?: number) => {
    // Whoever has left the check doesn't expect a key any more, and another user has no part in it.
    if (!isMounted() || !isSameUser()) return false
    const answer = await registerKey(keyInfo, (failure, about) => {
      tellOfFailure(failure, about)
      // The alert is soon gone.
      const errorStatus = status ?? refusalOf(failure)?.status
      setView({ screen: 'error', errorStatus, errorText: failureText(failure, about) })
    })
    const event = `api_create__key_api_${answer?.key ? 'succeed' : 'failed'}`
    sendEvent(event, { exchange: keyInfo.exchange })
    if (!answer?.key) return false
    noteNewKey(answer.key.id)
    // Whoever has gone back meanwhile may be typing the next key: they stay there, and hear of this one.
    const isHere = isMounted() && isSameUser()
    if (!isHere) tellOfNewKey(keyInfo)
    return isHere
  }

  const noteNewKey = (id: string) => {
    keyId.current = id
    cellStore.set(hasSeenNewKeyTooltipKey, false)
  }

  /** Whether a key that is refused as known is this user's own, from a press whose end they didn't hear. */
  const isConnected = async (failure: unknown) => {
    if (refusalOf(failure)?.status !== ApiStatus.DuplicateAPIKey || !isSameUser()) return false
    const id = await connectedKeyId(signedInId(), keyInfo).catch(() => undefined)
    if (id !== undefined) noteNewKey(id)
    return id !== undefined
  }

  const check = async () => {
    setView(LOADING)
    // Whoever has gone back and pressed again would hear that their own key is known already.
    const mayBeConnected = await mayBeDone(registrationOf(keyInfo))
    if (!isMounted() || !isSameUser()) return
    let result
    try {
      result = await checkKey(keyInfo)
    } catch (failure) {
      if (mayBeConnected && (await isConnected(failure))) return sendToProfileMine(false)
      sendEventError('api_create__key_check_api_failed', {
        exchange: keyInfo.exchange,
        error: reasonOf(failure),
      })
      return setView(viewOf(failure))
    }
    sendEventProcess('api_create__key_check_api_succeed')
    if (result.can_add) {
      if (!(await register())) return
      leaveKeyRegistration(false, routeKey)
    }
    setView({ screen: 'success', keyCheckedRes: result })
    if (isAllClear(result)) sendToProfileMine()
  }

  const sendToProfileMine = (hasResult = true) =>
    void leaving.run(async () => {
      sendEvent('api_create__send_to_profile')
      await Promise.all([reloadMe(), reloadMyProfile()])
      // Whoever has gone elsewhere meanwhile stays there, and finds no check that never ends.
      if (!navigation.isFocused()) {
        if (!hasResult) leaveKeyRegistration(true, routeKey)
        return
      }
      navigationPopToTop()
      navigate(SCREEN.ProfileMine, { keyId: keyId.current })
      tellOfNewKey(keyInfo, true)
    })

  const connectAndWait = async () => {
    setView(LOADING)
    if (!(await register(UnknownErrorFromExchange))) return
    const isInView = navigation.isFocused()
    leaveKeyRegistration(true, routeKey)
    if (isInView) navigate(SCREEN.ApiList)
  }

  const start = useEffectEvent(() => void asking.run(check))
  useEffect(() => start(), [])

  return {
    ...view,
    exchangeName: keyInfo.exchange,
    exchange,
    isRetried,
    isLeaving: leaving.isRunning,
    sendToProfileMine: () => sendToProfileMine(),
    onRetryCheckKey() {
      setIsRetried(true)
      void asking.run(check)
    },
    handleConnectAndWait: () => void asking.run(connectAndWait),
    handleContactUs() {
      sendEvent('api_check__contact_us_pressed')
      supportMessenger.present()
    },
    openNotionGuidePage() {
      sendEvent('api_check__guide_notion_pressed')
      openGuide(exchange)
    },
    openExchangePage: exchangePage
      ? () => {
          sendEvent('api_check__update_api_pressed')
          void openWeb(exchangePage)
        }
      : undefined,
  }
}
