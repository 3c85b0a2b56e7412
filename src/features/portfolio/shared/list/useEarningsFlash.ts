import { useEffect, useRef } from 'react'
import {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'

const HALF = { duration: 500, easing: Easing.linear }

/** The ground of a row that lights up when its earnings rise or fall. The first ones never do. */
export function useEarningsFlash(id: string, pnl: number, isStill: boolean) {
  const { colors } = useAppTheme()
  const level = useSharedValue(0)
  // Lists reuse their rows: another `id` is another asset.
  const last = useRef({ id, pnl })

  useEffect(() => {
    const before = last.current
    if (isStill || (before.id === id && before.pnl === pnl)) return
    last.current = { id, pnl }
    level.set(0)
    if (before.id === id) {
      level.set(withSequence(withTiming(pnl > before.pnl ? 1 : -1, HALF), withTiming(0, HALF)))
    }
  }, [id, pnl, isStill, level])

  const range = [colors.Red_Tint01, colors.Background, colors.Primary_Tint01]
  return useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(level.get(), [-1, 0, 1], range),
  }))
}
