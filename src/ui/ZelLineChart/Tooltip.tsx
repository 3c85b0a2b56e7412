import { StyleSheet, type LayoutChangeEvent } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated'
import { signOf } from '@/core/display/decimals'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useLanguage } from '@/i18n/language'
import { yOf, type Plot } from '../LinePlot/plotValues'
import { clamp } from '../shared/clamp'
import { getValueColor } from './lib/colors'
import { cursorDate, valueText, widestCursorDate, widestValueText } from './lib/texts'
import { LiveText } from './LiveText'
import type { Chart } from './types'
import { ValueBox } from './ValueBox'
import { chartPart } from './ZelLineChartContext'

const ABOVE_POINT = 16
// The box may stand out above the drawing, so that it never covers the highest point.
const TOP = -40
const MIDDLE_FROM_SIDE = 50

type Props = {
  chart: Chart
  plot: Plot
  /** The point shown, -1 for none. */
  index: SharedValue<number>
}

function PointTooltip({ chart, plot, index }: Props) {
  const theme = useAppTheme()
  const { language } = useLanguage()
  const size = useSharedValue({ width: 0, height: 0 })

  const timestamps = chart.chartData.map(({ timestamp }) => timestamp)
  const { values } = plot
  const date = useDerivedValue(() => {
    const timestamp = timestamps[index.get()]
    return timestamp === undefined ? '' : cursorDate(timestamp, language)
  })
  // Of the chart, the render thread gets no more than it reads.
  const { dataType, currency } = chart
  const value = useDerivedValue(() => {
    const current = values[index.get()]
    return current === undefined ? '' : valueText({ dataType, currency }, current)
  })

  const { Gray01, Gray02 } = theme.colors
  const [loss, level, gain] = [-1, 0, 1].map(sign =>
    dataType === 'balance' ? Gray01 : getValueColor(theme, sign),
  )
  const color = useAnimatedStyle(() => {
    const sign = signOf(value.get())
    if (sign === 0) return { color: level }
    return { color: sign > 0 ? gain : loss }
  })

  const place = useAnimatedStyle(() => {
    const { width, height } = size.get()
    const fromSide = Math.max(MIDDLE_FROM_SIDE, width / 2)
    const middle = clamp(index.get() * plot.step, fromSide, plot.width - fromSide)
    const y = yOf(plot, values[index.get()] ?? 0)
    return {
      opacity: index.get() < 0 ? 0 : 1,
      transform: [
        { translateX: middle - width / 2 },
        { translateY: Math.max(TOP, y - ABOVE_POINT - height) },
      ],
    }
  })

  return (
    <Animated.View
      aria-hidden
      style={[styles.place, place]}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => size.set(nativeEvent.layout)}
    >
      <ValueBox>
        <LiveText
          text={date}
          widest={widestCursorDate(language)}
          style={[theme.typography.caption3, { color: Gray02 }]}
        />
        <LiveText
          text={value}
          widest={widestValueText(chart, plot)}
          style={theme.typography.headline}
          animatedStyle={color}
        />
      </ValueBox>
    </Animated.View>
  )
}

/** The date and the value under the cursor, both written on the render thread. */
export const Tooltip = chartPart(PointTooltip)

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
})
