import { StyleSheet, View } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import { Icon } from '@/ui/Icon/Icon'

// Two jumps, and a pause.
const jump = {
  '0%': { transform: [{ translateY: -5 }] },
  '12%': { transform: [{ translateY: -20 }] },
  '25%': { transform: [{ translateY: -5 }] },
  '37%': { transform: [{ translateY: -20 }] },
  '50%': { transform: [{ translateY: -5 }] },
  '100%': { transform: [{ translateY: -5 }] },
}

type Props = {
  /** It points at something new. */
  isNew: boolean
  /** In milliseconds, so that two side by side don't move as one. */
  delay?: number
}

/** Points down at a tab. */
export function Arrow({ isNew, delay = 0 }: Props) {
  const isStill = useReducedMotion()
  if (!isNew)
    return (
      <View style={styles.column}>
        <Icon name="arrow-down" size={32} color="#FFFFFF40" />
      </View>
    )
  return (
    <Animated.View
      style={[
        styles.column,
        !isStill && {
          animationName: jump,
          animationDuration: 2000,
          animationDelay: delay,
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
        },
      ]}
    >
      <Icon name="arrow-down" size={32} color="#FFFFFF" />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
})
