import { useSyncExternalStore } from 'react'
import { MINUTE } from '@/core/config/time'
import { appState } from '@/core/device/appState'
import { createEmitter } from '@/core/device/emitter'
import { serviceTime } from '@/core/http/serviceTime'

const ticks = createEmitter<void>(() => {
  setInterval(ticks.emit, MINUTE)
  // Timers stand still while the app isn't in front.
  appState.listen(() => ticks.emit())
})

/**
 * What is reckoned from the clock, for as long as it is in view, to the minute: whatever is reckoned while
 * drawing stays as it was.
 *
 *     const hasEnded = useOverTime(() => serviceTime() >= end)
 */
export const useOverTime = <T extends string | number | boolean | undefined>(reckon: () => T) =>
  useSyncExternalStore(ticks.listen, reckon)

/** When the current minute has begun, in milliseconds: for several figures that have to agree. */
export const useMinute = () => useOverTime(() => Math.floor(serviceTime() / MINUTE) * MINUTE)
