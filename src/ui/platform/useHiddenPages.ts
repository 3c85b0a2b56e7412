import type Animated from 'react-native-reanimated'
import type { AnimatedRef } from 'react-native-reanimated'

type UseHiddenPages = (scrollView: AnimatedRef<Animated.ScrollView>, isOn: boolean) => void

/** A phone leaves out by itself what is out of sight. */
export const useHiddenPages: UseHiddenPages = () => {}
