import { LinearGradient } from 'expo-linear-gradient'
import { memo, useState, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { withOpacity } from '@/core/theme/withOpacity'
import { useInert } from '../platform/useInert'

type Props = {
  /** The buttons that stay at the bottom of the screen. */
  children?: ReactNode
  /** The colour of the lower part. */
  gradientColorFirst?: string
  /** The colour at the top edge. */
  gradientColorSecond?: string
  containerStyle?: StyleProp<ViewStyle>
  /** Shows it only once the screen has been scrolled by `targetY`. */
  animationEnable?: boolean
  scrollY?: SharedValue<number>
  targetY?: number
}

const ROOM = 2 * spacing.spacing_20

/** The content of a long screen fades out below the buttons that stand on this. */
export const ZelBottomGradientBackground = memo(function ZelBottomGradientBackground({
  children,
  gradientColorFirst,
  gradientColorSecond,
  containerStyle,
  animationEnable = false,
  scrollY,
  targetY,
}: Props) {
  const { colors } = useAppTheme()
  const lower = gradientColorFirst ?? colors.Background
  const top = gradientColorSecond ?? withOpacity(colors.Background, '00')

  const appearing = useAnimatedStyle(() => {
    if (!animationEnable) return { opacity: 1 }
    if (!scrollY || !targetY) return { opacity: 0 }
    const room = interpolate(scrollY.get(), [0, targetY], [0, ROOM], 'clamp')
    return {
      // A browser knows no "paddingVertical".
      paddingTop: room,
      paddingBottom: room,
      opacity: withTiming(scrollY.get() >= targetY ? 1 : 0),
    }
  })

  const [isReached, setIsReached] = useState(false)
  useAnimatedReaction(
    () => !!scrollY && !!targetY && scrollY.get() >= targetY,
    (isNow, wasBefore) => {
      if (isNow !== (wasBefore ?? false)) scheduleOnRN(setIsReached, isNow)
    },
  )
  const isHidden = animationEnable && !isReached
  return (
    <Animated.View
      ref={useInert(isHidden)}
      aria-hidden={isHidden || undefined}
      style={[
        styles.container,
        containerStyle,
        appearing,
        { pointerEvents: isHidden ? 'none' : 'auto' },
      ]}
    >
      <LinearGradient
        colors={[top, lower, lower]}
        locations={[0, 0.3, 1]}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  container: { paddingHorizontal: spacing.spacing_20, paddingVertical: ROOM },
})
