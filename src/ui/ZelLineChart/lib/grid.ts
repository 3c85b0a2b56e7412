import { isLevel } from '../../LinePlot/plotValues'

const ROW_HEIGHT = 35

/** The distance of the grid lines: 1, 2 or 5 times a power of ten, 0 when there is none to draw. */
export function calculateStepInterval(low: number, high: number, rows: number) {
  if (rows < 2 || isLevel(low, high)) return 0
  const raw = (high - low) / (rows - 1)
  const magnitude = 10 ** Math.floor(Math.log10(raw))
  return niceFraction(raw / magnitude) * magnitude
}

function niceFraction(fraction: number) {
  if (fraction < 1.5) return 1
  if (fraction < 3.5) return 2
  return fraction < 7.5 ? 5 : 10
}

/** The values of the grid lines. `unit` is what one of the shown currency is in the series' own. */
export function gridValues(low: number, high: number, height: number, unit = 1) {
  if (!unit) return []
  const rows = Math.floor(height / ROW_HEIGHT)
  const step = calculateStepInterval(low / unit, high / unit, rows) * unit
  if (!step) return []
  // Counted first: adding up a step that is tiny beside the values would never get to the end.
  const first = Math.floor(low / step)
  const count = Math.floor(high / step) + 2 - first
  return Array.from({ length: count }, (_, line) => (first + line) * step)
}
