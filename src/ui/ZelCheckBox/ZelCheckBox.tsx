import { useState } from 'react'
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { withOpacity } from '@/core/theme/withOpacity'
import { ToggleArea } from '../shared/ToggleArea'

type Props = {
  isChecked?: boolean
  /** Without it the box only shows its state: for a row that is the check box as a whole. */
  onChange?: (isChecked: boolean) => void
  size?: number
  checkColor?: ColorValue
  disabled?: boolean
  /** Drops the circle that fills while the box is pressed, and the room that it takes. */
  disabledCircle?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** What is agreed to or switched on, for a screen reader. */
  'aria-label'?: string
}

const ROOM_FOR_CIRCLE = 20

export function ZelCheckBox({
  isChecked = false,
  onChange,
  size = 24,
  checkColor,
  disabled = false,
  disabledCircle = false,
  containerStyle,
  'aria-label': label,
}: Props) {
  const { colors } = useAppTheme()
  const [isPressed, setIsPressed] = useState(false)
  const hasCircle = !disabledCircle && onChange !== undefined
  const side = hasCircle ? size + ROOM_FOR_CIRCLE : size

  const tick = useAnimatedStyle(() => ({
    opacity: withTiming(isChecked ? 1 : 0, { duration: 150 }),
  }))
  const fill = isPressed ? colors.Gray07 : withOpacity(colors.Background, '00')
  const circle = useAnimatedStyle(() => ({
    backgroundColor: withTiming(fill, { duration: 120 }),
  }))

  return (
    <ToggleArea
      role="checkbox"
      isOn={isChecked}
      aria-label={label}
      disabled={disabled}
      hitSlop={hasCircle ? undefined : 5}
      onPress={onChange && (() => onChange(!isChecked))}
      onPressedChange={setIsPressed}
      style={[
        styles.area,
        { width: side, height: side },
        hasCircle && styles.circle,
        containerStyle,
      ]}
    >
      {hasCircle && <Animated.View style={[StyleSheet.absoluteFill, styles.circle, circle]} />}
      <View
        style={[
          styles.box,
          {
            width: size,
            height: size,
            borderColor: disabled ? colors.Gray06 : colors.Gray03,
            backgroundColor: disabled ? colors.Gray07 : colors.Background,
          },
        ]}
      >
        <Animated.View style={tick}>
          <Svg width={size / 2} height={size / 2} viewBox="0 0 12 12" aria-hidden>
            <Path
              d="M1.5 6.5 4.5 9.5 10.5 3"
              fill="none"
              stroke={checkColor ?? colors.Gray01}
              strokeWidth={1.8}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          </Svg>
        </Animated.View>
      </View>
    </ToggleArea>
  )
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: rounded.radius_full },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: rounded.radius_03,
  },
})
