import { getFullTimestampFromDay } from '@/core/display/dates'
import { numberOf, type Figure } from '@/core/display/decimals'
import type { ChartPoint } from './types'

/** The days that have a value, as points of a chart: the service leaves out figures that it doesn't have. */
export const dailyPoints = <Row extends { day: number }>(
  rows: readonly Row[],
  valueOf: (row: Row) => Figure,
) =>
  rows.flatMap((row): ChartPoint[] => {
    const value = valueOf(row)
    return value === undefined
      ? []
      : [{ timestamp: getFullTimestampFromDay(row.day), value: numberOf(value) }]
  })
