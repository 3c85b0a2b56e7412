import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'

/** How long the way out takes. */
export const FALL_TIME = 150

const WAY = 40
const SPRING = { damping: 5, stiffness: 120, mass: 1 }

/** The way of a toast onto the screen and off it. A floating one swings into its place. */
export function useToastMotion(isFloating: boolean, position: 'bottom' | 'top') {
  const progress = useSharedValue(0)

  const style = useAnimatedStyle(() => {
    const at = progress.get()
    if (!isFloating) {
      const start = position === 'top' ? -WAY / 4 : WAY / 4
      return { opacity: at, transform: [{ translateY: interpolate(at, [0, 1], [start, 0]) }] }
    }
    const offset = interpolate(at, [0, 1], position === 'top' ? [0, WAY] : [WAY, 0])
    return {
      opacity: interpolate(at, [0.7, 1], [0, 1], 'clamp'),
      transform: [
        { translateY: withSpring(offset, SPRING) },
        { scale: interpolate(at, [0, 1], [0.7, 1]) },
      ],
    }
  })

  return {
    style,
    rise: () => progress.set(withTiming(1, { duration: isFloating ? 500 : 200 })),
    fall: () => progress.set(withTiming(0, { duration: FALL_TIME })),
    isUp: () => progress.get() === 1,
  }
}
