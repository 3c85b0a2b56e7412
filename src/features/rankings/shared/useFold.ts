import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { LEADERBOARD_SCROLL_Y_OPTION_200 } from './layout'

/**
 * For what stands below a bar that folds away as a board is scrolled: it moves up by the bar's height. Were
 * it to grow instead, its list would be laid out anew with every frame.
 */
export const useFold = (scrollY: SharedValue<number>, barHeight: number) =>
  useAnimatedStyle(() => {
    const folded = Math.min(Math.max(scrollY.get() / LEADERBOARD_SCROLL_Y_OPTION_200, 0), 1)
    return { transform: [{ translateY: barHeight * (1 - folded) }] }
  })
