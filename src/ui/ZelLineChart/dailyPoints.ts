import { getFullTimestampFromDay } from '@/core/display/dates'
import type { ChartPoint } from './types'

/** The days that have a value, as points of a chart. */
export const dailyPoints = <Row extends { day: number }>(
  rows: readonly Row[],
  valueOf: (row: Row) => number | undefined,
) =>
  rows.flatMap((row): ChartPoint[] => {
    const value = valueOf(row)
    return value === undefined ? [] : [{ timestamp: getFullTimestampFromDay(row.day), value }]
  })
