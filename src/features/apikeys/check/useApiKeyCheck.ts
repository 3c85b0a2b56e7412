import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { supportMessenger } from '@/core/device/supportMessenger'
import type { ApiKeyCheckResult, ApiKeyInput } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { showToast } from '@/core/feedback/showToast'
import { ApiStatus } from '@/core/http/api'
import { reasonOf, refusalOf, tellOfFailure } from '@/core/http/results'
import { openWeb } from '@/core/links/openWeb'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import { navigate, navigationPopToTop } from '@/core/navigation/navigation'
import { rememberUser } from '@/core/session/currentUser'
import { reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'
import { cellStore, hasSeenNewKeyTooltipKey } from '@/core/state/cells'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { checkKey, registerKey } from '../queries/registration'

type View =
  | { screen: 'loading' }
  | { screen: 'success'; keyCheckedRes: ApiKeyCheckResult }
  | { screen: 'error'; errorStatus?: number }

const LOADING: View = { screen: 'loading' }
const EXCHANGE_IS_SLOW: View = { screen: 'error', errorStatus: ApiStatus.UnknownErrorFromExchange }

const tellOfSuccess = () =>
  showToast({ iconType: 'success', text: getMessage('ApiList.ApiCheck.success.toast.title') })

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
  const [view, setView] = useState(LOADING)
  const [isRetried, setIsRetried] = useState(false)
  const [isSameUser] = useState(rememberUser)
  const keyId = useRef('')
  const isMounted = useIsMounted()
  const asking = useOneAtATime()
  const leaving = useOneAtATime()

  const viewOf = (failure: unknown): View => ({
    screen: 'error',
    errorStatus: refusalOf(failure)?.status,
  })

  /** Tells whether the key is connected and the user still here. `failed` is what a failure shows. */
  const register = async (failed?: View) => {
    // Whoever has left the check doesn't expect a key any more, and another user has no part in it.
    if (!isMounted() || !isSameUser()) return false
    let failure: unknown
    const answer = await registerKey(keyInfo, reason => {
      failure = reason
      tellOfFailure(reason)
    })
    const event = `api_create__key_api_${answer?.key ? 'succeed' : 'failed'}`
    sendEvent(event, { exchange: keyInfo.exchange })
    if (!answer?.key) {
      setView(failed ?? viewOf(failure))
      return false
    }
    keyId.current = answer.key.id
    cellStore.set(hasSeenNewKeyTooltipKey, false)
    if (!isSameUser()) return false
    // Whoever has gone back meanwhile may be typing the next key: they stay there, and hear of this one.
    if (!isMounted()) tellOfSuccess()
    return isMounted()
  }

  const check = async () => {
    setView(LOADING)
    let result
    try {
      result = await checkKey(keyInfo)
    } catch (failure) {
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

  const sendToProfileMine = () =>
    void leaving.run(async () => {
      sendEvent('api_create__send_to_profile')
      await Promise.all([reloadMe(), reloadMyProfile()])
      // Whoever has gone elsewhere meanwhile stays there.
      if (!navigation.isFocused()) return
      navigationPopToTop()
      navigate(SCREEN.ProfileMine, { keyId: keyId.current })
      tellOfSuccess()
    })

  const connectAndWait = async () => {
    setView(LOADING)
    if (!(await register(EXCHANGE_IS_SLOW))) return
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
    sendToProfileMine,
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
      void openWeb(exchange?.guide?.guide_link || getMessage('Common.Api.Guides'))
    },
    openExchangePage() {
      sendEvent('api_check__update_api_pressed')
      const page = exchange?.guide?.register_link
      if (page) void openWeb(page)
    },
  }
}
