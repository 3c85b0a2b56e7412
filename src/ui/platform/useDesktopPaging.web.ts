import { useEffect } from 'react'
import { listenToDrags, takeSideways } from './drags'
import { nodeOf } from './nodeOf'
import type { useDesktopPaging as native } from './useDesktopPaging'

const SWIPE = 40
const ARROWS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 }

/** Turns the pages by mouse and arrow keys; a finger does it by itself. */
export const useDesktopPaging: typeof native = (scrollView, step) => {
  useEffect(() => {
    const node = nodeOf(scrollView)
    // Keys only reach what has the focus, or holds it.
    if (!node.querySelector('button, a, input, [tabindex]')) node.setAttribute('tabindex', '0')
    let from = 0
    const turn = (pages: number) =>
      node.scroll({ left: (Math.round(from / step) + pages) * step, behavior: 'smooth' })

    const onKeyDown = (event: KeyboardEvent) => {
      const pages = ARROWS[event.key]
      if (!pages || (event.target as HTMLElement).matches('input, textarea')) return
      event.preventDefault()
      event.stopPropagation()
      from = node.scrollLeft
      turn(pages)
    }
    node.addEventListener('keydown', onKeyDown)
    const stopDrags = listenToDrags(node, {
      start(event) {
        if (!takeSideways(event)) return false
        from = node.scrollLeft
        return true
      },
      move(dx, dy) {
        if (Math.abs(dx) < 5 || Math.abs(dx) < Math.abs(dy)) return false
        node.style.scrollSnapType = 'none'
        node.scrollLeft = from - dx
        return true
      },
      end(dx) {
        if (node.style.scrollSnapType !== 'none') return
        const snapAgain = () => node.style.removeProperty('scroll-snap-type')
        node.addEventListener('scrollend', snapAgain, { once: true })
        turn(Math.abs(dx) < SWIPE ? 0 : -Math.sign(dx))
      },
    })
    return () => {
      node.removeEventListener('keydown', onKeyDown)
      stopDrags()
    }
  }, [scrollView, step])
}
