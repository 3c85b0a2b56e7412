import { cubicBezier } from 'react-native-reanimated'

/** To the end of an animation and back, for as long as it is shown. */
export const toAndFro = {
  animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const
