/*
 * Vibrates in patterns of milliseconds on and off, and traces each call even where the browser
 * can't vibrate.
 */
import type { haptics as native } from './haptics'
import { trace } from './trace'

function vibrate(name: string, pattern: number[]) {
  trace.add('haptics', name)
  navigator.vibrate?.(pattern)
}

export const haptics: typeof native = {
  tick: () => vibrate('tick', [10]),
  success: () => vibrate('success', [20, 60, 30]),
  error: () => vibrate('error', [20, 40, 20, 40, 20]),
}
