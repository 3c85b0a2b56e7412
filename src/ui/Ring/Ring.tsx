import type { ColorValue } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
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
  const isStill = useReducedMotion()
  // Declared whole: many rows of a list have rings, and nothing should work for each of their frames.
  const pulse = {
    animationName: {
      from: { opacity: initOpacity, transform: [{ scale: 1 }] },
      to: { opacity: 0, transform: [{ scale: 1 + index }] },
    },
    animationDuration: duration,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as const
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
          opacity: initOpacity,
        },
        !isStill && pulse,
      ]}
    />
  )
}
