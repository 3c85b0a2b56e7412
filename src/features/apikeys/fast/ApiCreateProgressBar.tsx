import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'
import type { FastApiState } from './useFastRegistration'

type Stage = { id: string; label: string }
type Props = {
  activeState: FastApiState
  /** From left to right; the last one is the outcome. */
  list: readonly [Stage, Stage, Stage]
}

const STAGE_MS = 600
const POINTER_SIZE = 12

/** Stands still until the service has answered, and then runs to its end. */
export function ApiCreateProgressBar({ activeState, list }: Props) {
  const { colors } = useAppTheme()
  const [width, setWidth] = useState(0)
  const progress = useSharedValue(0)
  const first = useSharedValue(0)
  const second = useSharedValue(0)
  const third = useSharedValue(0)
  const isError = activeState === 'error'

  useEffect(() => {
    const stages = [first, second, third]
    if (activeState === 'verify') {
      for (const value of [progress, ...stages]) value.set(0)
      return
    }
    progress.set(withTiming(1, { duration: stages.length * STAGE_MS }))
    stages.forEach((stage, at) =>
      stage.set(withDelay(at * STAGE_MS, withTiming(1, { duration: STAGE_MS }))),
    )
  }, [activeState, progress, first, second, third])

  const { Gray02, Primary, Red, White, Gray07 } = colors
  const color = () => {
    'worklet'
    if (progress.get() === 0) return Gray02
    return isError && progress.get() >= 0.5 ? Red : Primary
  }
  const fill = useAnimatedStyle(() => ({
    width: `${progress.get() * 100}%`,
    backgroundColor: color(),
  }))
  const pointer = useAnimatedStyle(() => ({
    transform: [{ translateX: progress.get() * Math.max(0, width - POINTER_SIZE / 2) }],
    backgroundColor: color(),
  }))

  return (
    <View style={styles.bar} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.stages}>
        <StageLabel stage={list[0]} value={first} />
        <StageLabel stage={list[1]} value={second} />
        <StageLabel stage={list[2]} value={third} isLast />
      </View>
      <View style={[styles.track, { backgroundColor: Gray07 }]}>
        <Animated.View style={[styles.fill, fill]} />
        <Animated.View style={[styles.pointer, { borderColor: White }, pointer]} />
      </View>
    </View>
  )
}

type StageProps = { stage: Stage; value: SharedValue<number>; isLast?: boolean }

function StageLabel({ stage: { id, label }, value, isLast = false }: StageProps) {
  const { colors, typography } = useAppTheme()
  const isError = id === 'error'
  const reached = isError ? colors.Red : colors.Primary
  const { Gray02 } = colors

  const icon = useAnimatedStyle(() => ({ opacity: value.get() }))
  const text = useAnimatedStyle(() => {
    const isOn = isLast ? value.get() > 0 : value.get() > 0.1 && value.get() < 1
    return { color: isOn ? reached : Gray02 }
  })
  return (
    <View style={styles.stage}>
      <Animated.View style={icon}>
        <Icon
          name={isError ? 'x-circle' : 'check-circle'}
          size={10}
          color={isLast ? reached : colors.Gray03}
        />
      </Animated.View>
      <Animated.Text allowFontScaling={false} style={[typography.caption1, text]}>
        {label}
      </Animated.Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { gap: spacing.spacing_10, paddingBottom: spacing.spacing_05 },
  stages: { flexDirection: 'row', justifyContent: 'space-between' },
  stage: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  track: { height: 2, borderRadius: rounded.radius_full },
  fill: { height: 2, borderRadius: rounded.radius_full },
  pointer: {
    position: 'absolute',
    top: (2 - POINTER_SIZE) / 2,
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    borderWidth: 3,
    borderRadius: rounded.radius_full,
    boxShadow: '0 1px 3px #00000040',
  },
})
