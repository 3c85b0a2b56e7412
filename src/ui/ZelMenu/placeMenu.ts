import { spacing } from '@/core/theme/theme'
import { clamp } from '../shared/clamp'
import type { Area } from '../shared/geometry'

type Room = { width: number; height: number; top: number; bottom: number }

export const ROW_HEIGHT = 44

const GAP = spacing.spacing_05
const EDGE = spacing.spacing_10
/** Half a row more than whole ones shows that the list scrolls. */
const MOST_ROWS = 7.5

/**
 * Where the list goes beside its anchor: below it, or above where only that holds it or holds more.
 * `top` and `bottom` of the window are taken up by the system and by the tab bar.
 */
export function placeMenu({ x, width, height, ...area }: Area, window: Room, rows: number) {
  // A window that is turned may leave the anchor outside.
  const y = clamp(area.y, window.top, window.height - window.bottom - height)
  const wanted = Math.min(rows, MOST_ROWS) * ROW_HEIGHT
  const below = window.height - window.bottom - EDGE - (y + height + GAP)
  const above = y - GAP - window.top - EDGE
  const isBelow = below >= Math.min(wanted, above)

  const right = window.width - x - width
  const isLeft = x <= right
  return {
    ...(isBelow ? { top: y + height + GAP } : { bottom: window.height - y + GAP }),
    ...(isLeft ? { left: x } : { right }),
    minWidth: width,
    maxWidth: window.width - EDGE - (isLeft ? x : right),
    maxHeight: Math.min(MOST_ROWS * ROW_HEIGHT, isBelow ? below : above),
  }
}
