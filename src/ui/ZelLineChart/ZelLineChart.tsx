import { memo } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { DotChartContainer } from './DotChartContainer'
import { EmptyChartContainer } from './EmptyChartContainer'
import { seriesColors } from './lib/colors'
import { LineChartContainer } from './LineChartContainer'
import type { Chart, ChartPoint, ChartType, GraphType } from './types'
import { DATES_HEIGHT, XAxis } from './XAxis'
import { ZelLineChartContext } from './ZelLineChartContext'

type Props = {
  chartData?: readonly ChartPoint[]
  dataType?: GraphType
  width?: number
  height?: number
  paddingHorizontal?: number
  isAvailableCursor?: boolean
  customColor?: string
}

const typeOf = (points: number): ChartType => {
  if (points === 0) return 'empty'
  return points === 1 ? 'dot' : 'default'
}

/** A dated series, as a rule one value a day. */
export const ZelLineChart = memo(function ZelLineChart({
  chartData = [],
  dataType,
  width,
  height = 200,
  paddingHorizontal = spacing.spacing_20,
  isAvailableCursor = false,
  customColor,
}: Props) {
  const theme = useAppTheme()
  const { width: windowWidth } = useWindowDimensions()
  const { currency } = useCurrency()

  const colors = customColor
    ? { chartColor: customColor, gradientColor: customColor }
    : seriesColors(theme, dataType, chartData.at(-1)?.value)
  const chart: Chart = {
    ...colors,
    chartData,
    chartType: typeOf(chartData.length),
    dataType,
    width: (width ?? windowWidth) - 2 * paddingHorizontal,
    height,
    paddingHorizontal,
    currency,
  }

  return (
    <ZelLineChartContext value={chart}>
      <View style={{ marginHorizontal: paddingHorizontal, paddingBottom: DATES_HEIGHT }}>
        {chart.chartType === 'empty' && <EmptyChartContainer />}
        {chart.chartType === 'dot' && <DotChartContainer />}
        {chart.chartType === 'default' && (
          <LineChartContainer isAvailableCursor={isAvailableCursor} />
        )}
        <XAxis />
      </View>
    </ZelLineChartContext>
  )
})
