import { useRoute } from '@react-navigation/native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { tellOfNewKey } from '@/core/exchanges/aboutKey'
import type { ApiKeyInput } from '@/core/exchanges/apiKeys'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import { navigate, navigationPopToTop } from '@/core/navigation/navigation'
import { reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'
import { sendEvent } from '@/core/telemetry/events'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'

/** Leads from the check of a key to the own portfolio, which then holds it. */
export function useWayToPortfolio(
  navigation: ScreenProps<'ApiCheckKey'>['navigation'],
  keyInfo: ApiKeyInput,
) {
  const { key: routeKey } = useRoute()
  const { isRunning: isLeaving, run } = useOneAtATime()
  const leave = (keyId?: string, hasResult = true) =>
    void run(async () => {
      sendEvent('api_create__send_to_profile')
      await Promise.all([reloadMe(), reloadMyProfile()])
      // Whoever has gone elsewhere meanwhile stays there, and finds no check that never ends.
      if (!navigation.isFocused()) {
        if (!hasResult) leaveKeyRegistration(true, routeKey)
        return
      }
      navigationPopToTop()
      navigate(SCREEN.ProfileMine, { keyId })
      tellOfNewKey(keyInfo, true)
    })
  return { isLeaving, leave }
}
