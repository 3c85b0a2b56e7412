import type { Area, Layout } from '@/ui/shared/geometry'
import { TRIANGLE } from '@/ui/ZelTooltip/TriangleSVG'

/** What lies free between the system's bars. */
export type Room = Layout & { top: number; bottom: number }

export type Placement = {
  left: number
  top: number
  isAbove: boolean
  /** From the tooltip's left edge. */
  arrowLeft: number
  /** Without a target, or on top of it, there is nothing to point at. */
  hasArrow: boolean
}

/** Between the tooltip and its target. */
const GAP = TRIANGLE.height + 4
const MARGIN = 20
const SIDE_MARGIN = 32

/**
 * Above its target where there is room, unless it has to be below; where it doesn't fit, on the other side.
 * If it fits on neither, it still stays where its buttons can be reached.
 */
export function placeToolTip(
  target: Area,
  { width, height }: Layout,
  room: Room,
  isAlwaysTooltipBelow: boolean,
  isCircle: boolean,
): Placement {
  'worklet'
  const highest = room.top + MARGIN
  const lowest = room.height - room.bottom - MARGIN - height
  const above = target.y - height - GAP
  const below = target.y + target.height + GAP
  const fitsAbove = above > highest && above <= lowest
  const fitsBelow = below >= room.top && below <= lowest
  const isAbove = fitsAbove && !(isAlwaysTooltipBelow && fitsBelow)
  const isBeside = isAbove || fitsBelow
  const wished = isAbove ? above : below

  const isTooWide = target.x + width > room.width - SIDE_MARGIN
  const left = Math.max(0, isTooWide ? (room.width - width) / 1.2 : target.x)
  const arrow = isCircle ? target.x + target.width / 2 - left - 7 : target.x - left + 12
  return {
    left,
    top: isBeside ? wished : Math.max(highest, Math.min(wished, lowest)),
    isAbove,
    arrowLeft: Math.max(5, Math.min(arrow, width - TRIANGLE.width - 5)),
    hasArrow: isBeside && target.width > 0,
  }
}
