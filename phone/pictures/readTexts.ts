import type { Page } from '@playwright/test'

/** Each text that can be seen on a page: where its letters stand, and how they look. */
export const readTexts = (page: Page) =>
  page.evaluate(() => {
    // React leaves "$" and "300" apart.
    document.body.normalize()

    const isSeen = (element: Element, { top, bottom, left, right, width }: DOMRect) => {
      if (!element.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
        return false
      const frames = [new DOMRect(0, 0, innerWidth, innerHeight)]
      for (let above = element; above !== document.body; above = above.parentElement!)
        if (getComputedStyle(above).overflow !== 'visible')
          frames.push(above.getBoundingClientRect())
      const isInside = (frame: DOMRect) =>
        Math.min(bottom, frame.bottom) - Math.max(top, frame.top) > 2 &&
        Math.min(right, frame.right) - Math.max(left, frame.left) > 2
      return width > 0 && frames.every(isInside)
    }

    const texts = []
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (walker.nextNode()) {
      const node = walker.currentNode
      const text = node.nodeValue!.replace(/\s+/g, ' ').trim()
      const range = document.createRange()
      range.selectNodeContents(node)
      const box = range.getBoundingClientRect()
      if (!text || !isSeen(node.parentElement!, box)) continue
      const { color, fontWeight, fontFamily } = getComputedStyle(node.parentElement!)
      const { x, y, width, height } = box
      const isBold = Number(fontWeight) >= 600 || fontFamily.includes('-Bold')
      texts.push({ text, x, y, width, height, color, isBold })
    }
    return texts
  })

export type SeenText = Awaited<ReturnType<typeof readTexts>>[number]
