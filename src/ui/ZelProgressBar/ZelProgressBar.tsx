import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { clamp } from '../shared/clamp'

type Props = {
  /** The filled share, 0 to 1. */
  progress?: number
  width?: number
  height?: number
  borderRadius?: number
  borderWidth?: number
  filledColor?: ColorValue
  unfilledColor?: ColorValue
  style?: StyleProp<ViewStyle>
  /** What makes progress; without it a screen reader passes the bar over. */
  'aria-label'?: string
}

export function ZelProgressBar({
  progress = 0,
  width = 247,
  height = 7,
  borderRadius = height / 2,
  borderWidth = 0,
  filledColor,
  unfilledColor,
  style,
  'aria-label': label,
}: Props) {
  const { colors } = useAppTheme()
  const filled = filledColor ?? colors.Primary
  const share = clamp(progress, 0, 1)
  const length = width - 2 * borderWidth
  const fill = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming((share - 1) * length) }],
  }))
  return (
    <View
      {...(label
        ? {
            role: 'progressbar',
            'aria-label': label,
            'aria-valuemin': 0,
            'aria-valuemax': 100,
            'aria-valuenow': Math.round(share * 100),
          }
        : { 'aria-hidden': true })}
      style={[
        {
          width,
          height,
          borderRadius,
          borderWidth,
          borderColor: filled,
          backgroundColor: unfilledColor ?? colors.Gray06,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      <Animated.View
        style={[{ width: length, height: '100%', borderRadius, backgroundColor: filled }, fill]}
      />
    </View>
  )
}
