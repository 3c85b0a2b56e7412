import { useEffect } from 'react'
import { MainTabs, SCREEN } from '@/app/routes'
import { navigationRef } from '@/core/navigation/navigation'
import type { MeRecord } from '@/core/session/me'
import { cellStore, currentGuideKey, guideNodes, isVisibleGuide } from '@/core/state/cells'
import { kvGetBoolean, kvSetBoolean } from '@/core/storage/store'

const KEY_API_REGISTER_DONE = 'KEY_API_REGISTER_DONE'

/** Whether the user has come for the profile itself, and not on the way to a screen above it. */
function isOnProfile() {
  const { name, params } = navigationRef.getCurrentRoute() ?? {}
  const screen = (params as { screen?: string } | undefined)?.screen
  const isProfile = name === SCREEN.ProfileMine || name === MainTabs.Profile
  return isProfile && (!screen || screen === SCREEN.ProfileMine)
}

function start() {
  // Without a player nobody would see the tour, and it comes only once.
  if (!cellStore.get(guideNodes)) return
  kvSetBoolean(KEY_API_REGISTER_DONE, true)
  cellStore.set(isVisibleGuide, true)
  cellStore.set(currentGuideKey, 'ApiRegister')
}

/** Shows a new account how to register its first key, when it first opens the own profile. */
export function useRegisterExchangeAppTour(me: MeRecord | undefined, isLogin: boolean) {
  useEffect(() => {
    if (isLogin && me && !me.keys && !kvGetBoolean(KEY_API_REGISTER_DONE) && isOnProfile()) start()
    // Decided once, by how things stand when the profile opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [])
}
