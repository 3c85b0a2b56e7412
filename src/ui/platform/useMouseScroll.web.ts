import { useEffect } from 'react'
import { listenToDrags, takeSideways } from './drags'
import { nodeOf } from './nodeOf'
import type { useMouseScroll as native } from './useMouseScroll'

/** Lets the mouse drag a row that scrolls sideways: its wheel only goes up and down. */
export const useMouseScroll: typeof native = row => {
  useEffect(() => {
    const node = nodeOf(row)
    let from = 0
    return listenToDrags(node, {
      start(event) {
        from = node.scrollLeft
        return node.scrollWidth > node.clientWidth && takeSideways(event)
      },
      move(dx) {
        node.scrollLeft = from - dx
        return Math.abs(dx) > 5
      },
      end() {},
    })
  }, [row])
}
