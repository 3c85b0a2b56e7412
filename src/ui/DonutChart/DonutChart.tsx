import { StyleSheet, View, type TextStyle } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '../Text/Text'

type Props = {
  /** Shares of the whole ring, clockwise from its top. They needn't add up to 100. */
  data: readonly { value: number; color: string }[]
  size: number
  innerRadius: number
  outerRadius: number
  /** Shrinks until it fits into the ring. */
  centerText?: string
  textStyle?: Pick<TextStyle, 'fontSize' | 'fontWeight' | 'color'>
}

// The drawing is cut off at its edges, and a screen may round its size down.
const OVERHANG = 1

/** How a whole is divided. What the parts are has to stand beside it. */
export function DonutChart({ data, size, innerRadius, outerRadius, centerText, textStyle }: Props) {
  const { colors } = useAppTheme()
  const total = data.reduce((sum, { value }) => sum + value, 0)
  const radius = (innerRadius + outerRadius) / 2
  const length = 2 * Math.PI * radius
  const starts = data.map((_, at) => data.slice(0, at).reduce((sum, { value }) => sum + value, 0))
  const side = size + 2 * OVERHANG
  return (
    <View style={[styles.place, { width: size, height: size, backgroundColor: colors.Background }]}>
      <Svg
        width={side}
        height={side}
        viewBox={`${-side / 2} ${-side / 2} ${side} ${side}`}
        aria-hidden
        style={styles.ring}
      >
        {data.map(({ value, color }, at) =>
          value > 0 ? (
            <Circle
              key={at}
              r={radius}
              fill="none"
              stroke={color}
              strokeWidth={outerRadius - innerRadius}
              strokeDasharray={[(value / total) * length, length]}
              transform={`rotate(${(starts[at]! / total) * 360 - 90})`}
            />
          ) : null,
        )}
      </Svg>
      {centerText ? (
        <Text
          adjustsFontSizeToFit
          numberOfLines={1}
          style={[styles.text, { width: 2 * innerRadius * ROOM_FOR_TEXT }, textStyle]}
        >
          {centerText}
        </Text>
      ) : null}
    </View>
  )
}

const ROOM_FOR_TEXT = 0.88

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', top: -OVERHANG, left: -OVERHANG },
  text: { fontSize: 13, textAlign: 'center' },
})
