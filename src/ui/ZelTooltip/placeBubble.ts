import { clamp } from '../shared/clamp'
import type { Area } from '../shared/geometry'
import { TRIANGLE } from './TriangleSVG'

const SIDE = 20
/** Room for the pointer, and a little air. */
const GAP = TRIANGLE.height + 2

/** The most that a bubble may take of the window's width. */
export const widestBubble = (windowWidth: number) => windowWidth - 2 * SIDE

/**
 * Where a bubble goes beside an element: its left edge, and the edge next to the element. It takes the
 * larger room, above or below.
 */
export function placeBubble(
  { x, y, width, height }: Area,
  window: { width: number; height: number },
  bubbleWidth: number,
) {
  const below = y + height
  const room = window.width - bubbleWidth
  const side = Math.min(SIDE, room / 2)
  return {
    x: clamp(x + width / 2 - bubbleWidth / 2, side, room - side),
    y: y > window.height - below ? y - GAP : below + GAP,
  }
}
