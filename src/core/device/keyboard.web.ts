/*
 * Derives the keyboard's height from how far the visual viewport falls short of the window.
 * Measuring starts with the first listener, so `height` stays 0 before.
 */
import { createEmitter } from './emitter'
import type { keyboard as native } from './keyboard'

// A browser's own bars take less when they slide in.
const SMALLEST_KEYBOARD = 120

let height = 0
const heights = createEmitter<number>(() => {
  const viewport = window.visualViewport
  viewport?.addEventListener('resize', () => {
    // Zooming in shrinks the viewport too: at scale 2, 800 − 250 × 2 leaves 300.
    const covered = window.innerHeight - viewport.height * viewport.scale
    const next = covered < SMALLEST_KEYBOARD ? 0 : Math.round(covered)
    if (next === height) return
    height = next
    heights.emit(height)
  })
})

export const keyboard: typeof native = { height: () => height, listen: heights.listen }
