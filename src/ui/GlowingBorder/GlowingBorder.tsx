import { StyleSheet, View } from 'react-native'
import Animated, { useReducedMotion } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { toAndFro } from '../shared/toAndFro'
import { Text } from '../Text/Text'

type Props = {
  width: number
  height: number
  borderWidth?: number
  borderRadius: number
  /** How long the colours take to run round, in ms. Then they run back. */
  duration?: number
  text: string
}

/** A text in a box whose outline glows from blue to green and back. */
export function GlowingBorder({
  width,
  height,
  borderWidth = 2,
  borderRadius,
  duration = 2000,
  text,
}: Props) {
  const { colors } = useAppTheme()
  const isStill = useReducedMotion()

  const fill = { backgroundColor: colors.Primary_Tint02 }
  // The colours turn as a disc, of which only the outline is seen.
  const diameter = Math.hypot(width, height)
  return (
    <View style={[styles.box, fill, { width, height, borderRadius }]}>
      <View style={[styles.box, frame(borderWidth / 2, borderRadius)]}>
        <Animated.View
          style={[
            { width: diameter, height: diameter },
            !isStill && [turning, { animationDuration: duration }],
          ]}
        >
          <Colors />
        </Animated.View>
      </View>
      <View style={[fill, frame(borderWidth * 1.5, borderRadius - borderWidth)]} />
      <Text font="bodySmall" color="Gray02">
        {text}
      </Text>
    </View>
  )
}

const frame = (inset: number, borderRadius: number) =>
  ({
    position: 'absolute',
    top: inset,
    right: inset,
    bottom: inset,
    left: inset,
    borderRadius,
  }) as const

// Declared whole, so that neither the phone nor the browser has to work for each of its frames.
const turning = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '-360deg' }] },
  },
  ...toAndFro,
} as const

const BLUE = [0x04, 0x58, 0xff]
const GREEN = [0x00, 0xff, 0x11]
const SLICES = 40

const sliceColor = (slice: number) => {
  const blend = Math.abs((2 * slice) / SLICES - 1)
  const mixed = GREEN.map((green, at) => Math.round(green + (BLUE[at]! - green) * blend))
  return `rgb(${mixed.join()})`
}

const pointAt = (slice: number) => {
  const angle = (2 * Math.PI * slice) / SLICES
  return `${Math.cos(angle)},${Math.sin(angle)}`
}

/** Blue on the right, green on the left and all shades between. */
const Colors = () => (
  <Svg width="100%" height="100%" viewBox="-1 -1 2 2" aria-hidden>
    {Array.from({ length: SLICES }, (_, slice) => (
      // Each reaches under the next one, or a line would show between them.
      <Path
        key={slice}
        d={`M0,0 L${pointAt(slice)} L${pointAt(slice + 1.5)} Z`}
        fill={sliceColor(slice)}
      />
    ))}
  </Svg>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
})
