import type { Coordinate, Layout } from '../shared/geometry'
import { TRIANGLE } from '../ZelTooltip/TriangleSVG'

type Target = { coordinate: Coordinate; layout: Layout }

/** How far a bubble and its pointer are moved: the bubble from the target's top left corner, the pointer from its own. */
export type Placement = {
  isAbove: boolean
  x: number
  y: number
  pointerX: number
  pointerY: number
}

const HALF_POINTER = TRIANGLE.width / 2
const MARGIN = 20
/** The tab bar lies there. */
const LOWER_EDGE = 80

/** What stands above a target names it, often a sum of money: a bubble goes there only if it has to. */
function mustBeAbove({ coordinate, layout }: Target, bubbleHeight: number, windowHeight: number) {
  'worklet'
  return coordinate.y + layout.height + bubbleHeight > windowHeight - LOWER_EDGE
}

/** The explanation bubble, whose border the pointer covers. */
export function placeExplanation(
  target: Target,
  bubble: Layout,
  windowSize: Layout,
  isAlwaysTop: boolean,
): Placement {
  'worklet'
  const { coordinate, layout } = target
  const distance = TRIANGLE.height + 7
  const isAbove = isAlwaysTop || mustBeAbove(target, distance + bubble.height, windowSize.height)
  const room = windowSize.width - coordinate.x - bubble.width
  return {
    isAbove,
    x: Math.min(10, room) - MARGIN,
    y: isAbove ? -(bubble.height + distance) : layout.height + distance,
    pointerX: MARGIN - Math.min(0, room) + layout.width / 2 - HALF_POINTER,
    pointerY: isAbove ? bubble.height - 2 : -TRIANGLE.height,
  }
}

/** The label, centred on its target where there is room. */
export function placeLabel(
  target: Target,
  bubble: Layout,
  windowSize: Layout,
  isAlwaysTop: boolean,
): Placement {
  'worklet'
  const { coordinate, layout } = target
  const distance = TRIANGLE.height + 5
  const isAbove = isAlwaysTop || mustBeAbove(target, distance + bubble.height, windowSize.height)
  const room = windowSize.width - coordinate.x - bubble.width
  const overhang = (bubble.width - layout.width) / 2
  const margin = room >= 0 && coordinate.x > overhang ? overhang : 10
  return {
    isAbove,
    x: Math.min(0, room) - margin,
    y: isAbove ? -(bubble.height + distance) : layout.height + distance,
    pointerX: margin - Math.min(5, room) + layout.width / 2 - HALF_POINTER,
    pointerY: isAbove ? bubble.height - 1 : 1 - TRIANGLE.height,
  }
}
