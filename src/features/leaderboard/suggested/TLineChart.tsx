import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LinePlot } from '@/ui/LinePlot/LinePlot'
import { plotValues } from '@/ui/LinePlot/plotValues'
import type { ChartPoint } from '@/ui/ZelLineChart/types'

type Props = { graphData: readonly ChartPoint[]; width: number; height: number }

/** The course of a profit, in the colour of where it has come to. */
export function TLineChart({ graphData, ...size }: Props) {
  const theme = useAppTheme()
  const values = graphData.map(({ value }) => value)
  // A single one would draw a level line, whatever the profit.
  if (values.length < 2) return null

  const color = getPriceUpDownColorMode(theme, values.at(-1))
  return (
    <LinePlot
      plot={plotValues(values, { ...size, gutter: 1 })}
      color={color}
      fillColor={color}
      fillOpacity={0.2}
    />
  )
}
