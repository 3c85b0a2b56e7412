import { useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'

type Props = {
  /** Lists reuse their rows: another `id` is another asset, which begins without a flash. */
  id: string
  pnl: number
}

/** The ground of a row, which lights up when its earnings rise or fall. */
export function EarningsFlash({ id, pnl }: Props) {
  const { colors } = useAppTheme()
  const [last, setLast] = useState({ id, pnl, flashes: 0, hasRisen: false })
  if (last.id !== id) setLast({ id, pnl, flashes: 0, hasRisen: false })
  else if (last.pnl !== pnl) {
    setLast({ id, pnl, flashes: last.flashes + 1, hasRisen: pnl > last.pnl })
  }
  if (last.flashes === 0) return null
  const backgroundColor = last.hasRisen ? colors.Primary_Tint01 : colors.Red_Tint01
  // A new one takes the place of one that still runs.
  return <Animated.View key={last.flashes} style={[styles.ground, { backgroundColor }, flash]} />
}

// Described once and left to the render thread: dozens of rows may light up together.
const flash: CSSAnimationProperties = {
  animationName: { '0%': { opacity: 0 }, '50%': { opacity: 1 }, '100%': { opacity: 0 } },
  animationDuration: '1s',
  animationTimingFunction: 'linear',
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
})
