import { atom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { TWO_TAPS } from '@/core/config/time'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

/** For what one opens to go on in it at once: only a quick finger's second tap is caught. */
export const SHORT_PAUSE = 300

const isOn = atom(false)
let timer: ReturnType<typeof setTimeout> | undefined
let end = 0

/**
 * Takes no touches for a moment. Whatever lay in front has just gone, and the second tap of a quick finger
 * was meant for that, not for what appears beneath.
 */
export function breakTouches(pause = TWO_TAPS) {
  const now = performance.now()
  end = Math.max(end, now + pause)
  clearTimeout(timer)
  cellStore.set(isOn, true)
  timer = setTimeout(() => cellStore.set(isOn, false), end - now)
}

/** Lies over everything in its window: the app has one, and so has each window above it. */
export const TouchBreak = () =>
  useCell(isOn) ? (
    <View
      testID="touch-break"
      aria-hidden
      onStartShouldSetResponder={() => true}
      style={styles.over}
    />
  ) : null

const styles = StyleSheet.create({
  // On Android a gesture passes through what has no colour at all.
  over: { ...StyleSheet.absoluteFill, zIndex: 10_000, backgroundColor: '#00000001' },
})
