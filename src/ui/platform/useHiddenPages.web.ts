import { useEffect } from 'react'
import { nodeOf } from './nodeOf'
import type { useHiddenPages as native } from './useHiddenPages'

/** Pages out of sight take no focus, say nothing, and aren't painted with each change of the one in sight. */
export const useHiddenPages: typeof native = (scrollView, isOn) => {
  // After each drawing, since pages may have come or changed places.
  useEffect(() => {
    if (!isOn) return
    const node = nodeOf(scrollView)
    const pages = [...node.firstElementChild!.children] as HTMLElement[]
    const update = () => {
      const { scrollLeft, clientWidth } = node
      for (const page of pages) {
        const start = page.offsetLeft - scrollLeft
        const isHidden = start >= clientWidth || start + page.offsetWidth <= 0
        // The arrow keys go on turning the pages.
        if (isHidden && page.contains(document.activeElement)) node.focus({ preventScroll: true })
        page.style.visibility = isHidden ? 'hidden' : ''
      }
    }
    update()
    node.addEventListener('scroll', update, { passive: true })
    const resizing = new ResizeObserver(update)
    resizing.observe(node)
    return () => {
      node.removeEventListener('scroll', update)
      resizing.disconnect()
    }
  })
}
