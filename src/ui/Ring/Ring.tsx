import { useEffect } from 'react'
import type { ColorValue } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { rounded } from '@/core/theme/theme'

type Props = {
  /** By how many times its own size the ring grows. */
  index: number
  initOpacity: number
  duration: number
  size: number
  backgroundColor: ColorValue
}

/** A circle that fades as it grows, again and again, below its siblings. */
export function Ring({ index, initOpacity, duration, size, backgroundColor }: Props) {
  const progress = useSharedValue(0)

  useEffect(() => {
    progress.set(0)
    progress.set(withRepeat(withTiming(1, { duration, easing: Easing.linear }), -1))
    return () => cancelAnimation(progress)
  }, [duration, index, progress])

  const pulse = useAnimatedStyle(() => ({
    opacity: initOpacity * (1 - progress.get()),
    transform: [{ scale: 1 + index * progress.get() }],
  }))
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          zIndex: -1,
          width: size,
          height: size,
          borderRadius: rounded.radius_full,
          backgroundColor,
        },
        pulse,
      ]}
    />
  )
}
