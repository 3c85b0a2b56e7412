type Area = { width: number; height: number; gutter: number }

/** The scales of a drawing: points stand at equal steps, values between the gutters. */
export type Plot = Area & { low: number; high: number; step: number; values: readonly number[] }

/** Whether the range is nothing but the noise of floating-point figures, as around sums that should be 0. */
export function isLevel(low: number, high: number) {
  'worklet'
  return high - low <= 1e-9 * Math.max(1, Math.abs(low), Math.abs(high))
}

/**
 * Scales a series to an area, with the gutter kept free above the highest and below the lowest. A single value
 * is a level line.
 */
export const plotValues = (values: readonly number[], area: Area): Plot => ({
  ...area,
  low: Math.min(...values),
  high: Math.max(...values),
  step: area.width / Math.max(1, values.length - 1),
  values: values.length === 1 ? [...values, ...values] : values,
})

/** How far below the top a value stands. */
export function yOf({ low, high, height, gutter }: Plot, value: number) {
  'worklet'
  if (isLevel(low, high)) return height / 2
  return gutter + ((high - value) / (high - low)) * (height - 2 * gutter)
}

const tenth = (position: number) => Math.round(position * 10) / 10

export const linePath = (plot: Plot) =>
  plot.values
    .map((value, index) => `${tenth(index * plot.step)},${tenth(yOf(plot, value))}`)
    .join(' ')
