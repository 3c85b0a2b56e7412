import { LinePlot } from '../LinePlot/LinePlot'
import { plotValues } from '../LinePlot/plotValues'
import type { Chart } from './types'
import { chartPart } from './ZelLineChartContext'

function LevelLine({ chart }: { chart: Chart }) {
  const { width, height, chartColor, gradientColor } = chart
  const plot = plotValues([0, 0], { width, height, gutter: 0 })
  return <LinePlot plot={plot} color={chartColor} fillColor={gradientColor} />
}

/** A level line, where there is no series yet. */
export const EmptyChartContainer = chartPart(LevelLine)
