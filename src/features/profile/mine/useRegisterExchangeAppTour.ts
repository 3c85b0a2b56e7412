import { useEffect, useEffectEvent, useRef } from 'react'
import { MainTabs, SCREEN } from '@/app/routes'
import { isTabAtStart } from '@/core/navigation/navigation'
import type { MeRecord } from '@/core/session/me'
import { isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { startTour, wasTourShown } from '@/features/onboarding/shared/startTour'

const isOnProfile = () => isTabAtStart(MainTabs.Profile, SCREEN.ProfileMine)

/**
 * Shows a new account how to register its first key, when it first opens the own profile. How things stand
 * then decides; what lies over the profile is answered first.
 */
export function useRegisterExchangeAppTour(me: MeRecord | undefined, isLogin: boolean) {
  const isCovered = useCell(isScreenCovered)
  const isForUser = useRef<boolean>(undefined)
  const begin = useEffectEvent(() => {
    isForUser.current ??= isLogin && me !== undefined && !me.keys && isOnProfile()
    if (!isForUser.current || isCovered || wasTourShown('ApiRegister')) return
    if (isOnProfile()) startTour('ApiRegister')
  })
  useEffect(() => begin(), [isCovered])
}
