import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { HorizontalGradient } from '../shared/HorizontalGradient'
import { useShimmer } from './useShimmer'
import { useSweep } from './useSweep'

// The band covers the shape at both ends of its way, with the highlight in its middle third.
const MIDDLE = [1 / 3, 1 / 2, 2 / 3] as const

type Props = {
  width?: DimensionValue
  height?: DimensionValue
  style?: StyleProp<ViewStyle>
}

/** One grey shape of a placeholder. A highlight runs over all shapes on the screen in step. */
export function Shimmer({ width, height, style }: Props) {
  const { colors } = useAppTheme()
  const { shimmerColors } = useShimmer()
  const sweep = useSweep()
  const highlight = useAnimatedStyle(() => ({
    transform: [{ translateX: `${((sweep.get() * 2 - 1) * 100) / 3}%` }],
  }))
  return (
    <View
      aria-hidden
      style={[styles.shape, { width, height, backgroundColor: colors.Gray09 }, style]}
    >
      <Animated.View style={[styles.band, highlight]}>
        <HorizontalGradient colors={shimmerColors} locations={MIDDLE} style={styles.fill} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  shape: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, left: '-100%', width: '300%' },
  fill: { flex: 1 },
})
