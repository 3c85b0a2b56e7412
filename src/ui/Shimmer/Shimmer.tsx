import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useShimmer } from '../shared/useShimmer'
import { useSweep } from './useSweep'

const LEFT = { x: 0, y: 0.5 }
const RIGHT = { x: 1, y: 0.5 }

type Props = { width?: DimensionValue; height?: DimensionValue; style?: StyleProp<ViewStyle> }

/** One grey shape of a placeholder. A highlight runs over all shapes on the screen in step. */
export function Shimmer({ width, height, style }: Props) {
  const { shimmerColors } = useShimmer()
  const sweep = useSweep()
  const highlight = useAnimatedStyle(() => ({
    transform: [{ translateX: `${sweep.get() * 200 - 100}%` }],
  }))
  return (
    <View
      aria-hidden
      style={[styles.shape, { width, height, backgroundColor: shimmerColors[0] }, style]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, highlight]}>
        <LinearGradient colors={shimmerColors} start={LEFT} end={RIGHT} style={styles.fill} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({ shape: { overflow: 'hidden' }, fill: { flex: 1 } })
