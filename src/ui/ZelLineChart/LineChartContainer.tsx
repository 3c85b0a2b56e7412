import { useState } from 'react'
import { View } from 'react-native'
import { Circle, Line as GridLine } from 'react-native-svg'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useLanguage } from '@/i18n/language'
import { LinePlot } from '../LinePlot/LinePlot'
import { plotValues, yOf } from '../LinePlot/plotValues'
import { Cursor } from './Cursor'
import { ExtremeLabel } from './ExtremeLabel'
import { isMoney } from './lib/colors'
import { gridValues } from './lib/grid'
import { chartSummary, valueText } from './lib/texts'
import type { Chart } from './types'
import { chartPart } from './ZelLineChartContext'

const DOT_RADIUS = 3

type Props = { chart: Chart; isAvailableCursor?: boolean }

function Line({ chart, isAvailableCursor = false }: Props) {
  const { colors, isDark } = useAppTheme()
  const { language } = useLanguage()
  const [isCursorActive, setIsCursorActive] = useState(false)

  const { chartData, width, height, dataType, currency, chartColor, gradientColor } = chart
  const values = chartData.map(({ value }) => value)
  const plot = plotValues(values, { width, height, gutter: spacing.spacing_30 })
  const { low, high, step } = plot
  const pointOf = (value: number) => ({ x: values.indexOf(value) * step, y: yOf(plot, value) })
  const lowest = pointOf(low)
  const highest = pointOf(high)
  const unit = isMoney(dataType) ? currency.value || 0 : 1

  const isCursorShown = isAvailableCursor && isCursorActive

  return (
    <View style={{ width, height }}>
      <View accessible role="img" aria-label={chartSummary(chart, plot, language)}>
        <LinePlot
          plot={plot}
          color={chartColor}
          fillColor={gradientColor}
          grid={gridValues(low, high, height, unit).map(value => (
            <GridLine
              key={value}
              x1={0}
              x2={width}
              y1={yOf(plot, value)}
              y2={yOf(plot, value)}
              stroke={isDark ? '#FFFFFF0D' : '#00000005'}
            />
          ))}
        >
          {!isCursorShown &&
            [lowest, highest].map(({ x, y }, index) => (
              <Circle key={index} cx={x} cy={y} r={DOT_RADIUS} fill={colors.Gray01} />
            ))}
        </LinePlot>
        <ExtremeLabel {...lowest} width={width} text={`Min ${valueText(chart, low)}`} />
        {/* The cursor's box would lie over it. */}
        {!isCursorShown && (
          <ExtremeLabel {...highest} width={width} isAbove text={`Max ${valueText(chart, high)}`} />
        )}
      </View>
      {isAvailableCursor && <Cursor plot={plot} onActiveChange={setIsCursorActive} />}
    </View>
  )
}

/** A series of several values, with its lowest and its highest one marked. */
export const LineChartContainer = chartPart(Line)
