import { memo, useState } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated'
import type { ThemeColors } from '@/core/theme/colors'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Loading } from '../Loading/Loading'
import { ToggleArea } from '../shared/ToggleArea'

type Props = {
  isActive?: boolean
  /** Without it the switch only shows its state: for a row that is the switch as a whole. */
  onPress?: (isActive: boolean) => void
  disabled?: boolean
  /** While set, the switch takes no presses. */
  isLoading?: boolean
  customOnColor?: string
  customOffColor?: string
  containerStyle?: StyleProp<ViewStyle>
  /** What is switched, for a screen reader. */
  'aria-label'?: string
}

const LEFT = { off: 4, on: 28 }
const SPRING = { mass: 1, damping: 15, stiffness: 120 }

function heldColors(colors: ThemeColors, isDisabled: boolean, isPressed: boolean) {
  if (isDisabled) return { off: colors.Gray07, on: colors.Primary_Tint03 }
  return isPressed ? { off: colors.Gray02, on: colors.Primary_Shade } : {}
}

/** Shows the state that it is given; a press asks for the other one. */
export const ZelSwitch = memo(function ZelSwitch({
  isActive = false,
  onPress,
  disabled = false,
  isLoading = false,
  customOnColor,
  customOffColor,
  containerStyle,
  'aria-label': label,
}: Props) {
  const { colors } = useAppTheme()
  const [isPressed, setIsPressed] = useState(false)
  const { off = customOffColor ?? colors.Gray03, on = customOnColor ?? colors.Primary } =
    heldColors(colors, disabled || isLoading, isPressed)

  const progress = useDerivedValue(() => withTiming(isActive ? 1 : 0))
  const fill = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, on]),
  }))
  const knob = useAnimatedStyle(() => ({
    transform: [{ translateX: withSpring(isActive ? LEFT.on : LEFT.off, SPRING) }],
  }))

  return (
    <ToggleArea
      role="switch"
      isOn={isActive}
      aria-label={label}
      disabled={disabled || isLoading}
      aria-busy={isLoading}
      hitSlop={5}
      onPress={onPress && (() => onPress(!isActive))}
      onPressedChange={setIsPressed}
      style={[styles.track, containerStyle]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.fill, fill]} />
      <Animated.View style={[styles.knob, { backgroundColor: colors.White }, knob]}>
        <Loading isLoading={isLoading} size={16} color={colors.Gray03} />
      </Animated.View>
    </ToggleArea>
  )
})

const styles = StyleSheet.create({
  track: { width: 48, height: 24, justifyContent: 'center', borderRadius: rounded.radius_full },
  fill: { borderRadius: rounded.radius_full },
  knob: {
    width: 16,
    height: 16,
    borderRadius: rounded.radius_full,
    boxShadow: '0 2px 2.5px #00000033',
  },
})
