import { useWindowDimensions } from 'react-native'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LinePlot } from '../LinePlot/LinePlot'
import { plotValues } from '../LinePlot/plotValues'
import { SimplePlaceholder } from '../SimplePlaceholder/SimplePlaceholder'
import type { ChartPoint } from '../ZelLineChart/types'

type Props = {
  /** A point without a value is left out. */
  graphData: readonly (Omit<ChartPoint, 'value'> & { value?: number | null })[]
  isLoading?: boolean
  /** The window's width unless given. */
  width?: number
  height?: number
  /** The colour of the line, which otherwise follows the sign of the last value. */
  customColor?: string
  pathWidth?: number
}

/** The course of a series and nothing else, in the colour of where it has come to. One value has no course. */
export function SimpleGraph({
  graphData,
  isLoading = false,
  width,
  height = 200,
  customColor,
  pathWidth = 2,
}: Props) {
  const theme = useAppTheme()
  const window = useWindowDimensions()
  const size = { width: width ?? window.width, height }
  if (isLoading) return <SimplePlaceholder {...size} />

  const values = graphData.flatMap(({ value }) => value ?? [])
  const last = values.at(-1)
  if (last === undefined || values.length < 2) return null

  const { Primary, Primary_Tint03, Red, Red_Tint03 } = theme.colors
  const ofSign = last > 0 ? Primary : Red
  return (
    <LinePlot
      plot={plotValues(values, { ...size, gutter: 1 })}
      color={customColor ?? (last === 0 ? getPriceUpDownColorMode(theme, last) : ofSign)}
      fillColor={last > 0 ? Primary_Tint03 : Red_Tint03}
      strokeWidth={pathWidth}
    />
  )
}
