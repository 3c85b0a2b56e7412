import { atom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

const PAUSE = 300

const isOn = atom(false)
let timer: ReturnType<typeof setTimeout> | undefined

/**
 * Takes no touches for a moment. Whatever lay in front has just gone, and the second tap of a quick finger
 * was meant for that, not for what appears beneath.
 */
export function breakTouches() {
  clearTimeout(timer)
  cellStore.set(isOn, true)
  timer = setTimeout(() => cellStore.set(isOn, false), PAUSE)
}

/** Lies over everything that isn't a window of its own. */
export const TouchBreak = () =>
  useCell(isOn) ? (
    <View aria-hidden onStartShouldSetResponder={() => true} style={styles.over} />
  ) : null

const styles = StyleSheet.create({
  // On Android a gesture passes through what has no colour at all.
  over: { ...StyleSheet.absoluteFill, zIndex: 10_000, backgroundColor: '#00000001' },
})
