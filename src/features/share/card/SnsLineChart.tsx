import { LinePlot } from '@/ui/LinePlot/LinePlot'
import { plotValues } from '@/ui/LinePlot/plotValues'

type Props = {
  values: (number | null | undefined)[]
  width: number
  height: number
  customColor: string
}

/** The course of a headline, with nothing to read off. */
export function SnsLineChart({ values, width, height, customColor }: Props) {
  const known = values.flatMap(value => value ?? [])
  if (known.length === 0) return null
  return (
    <LinePlot
      plot={plotValues(known, { width, height, gutter: 5 })}
      color={customColor}
      fillColor={customColor}
      fillOpacity={0.3}
    />
  )
}
