import type Animated from 'react-native-reanimated'
import type { AnimatedRef } from 'react-native-reanimated'

type UseDesktopPaging = (scrollView: AnimatedRef<Animated.ScrollView>, step: number) => void

/** A phone has neither mouse nor arrow keys. */
export const useDesktopPaging: UseDesktopPaging = () => {}
