import { useSyncExternalStore } from 'react'
import { MINUTE } from '@/core/config/time'
import { appState } from '@/core/device/appState'
import { createEmitter } from '@/core/device/emitter'
import { getRelativeTime } from '@/core/display/dates'

const ticks = createEmitter<void>(() => {
  setInterval(ticks.emit, MINUTE)
  // Timers stand still while the app isn't in front.
  appState.listen(() => ticks.emit())
})

/** How long ago something was, for as long as it is in view: whatever is reckoned while drawing stays as it was. */
export const useRelativeTime = (seconds: number) =>
  useSyncExternalStore(ticks.listen, () => getRelativeTime(seconds))
