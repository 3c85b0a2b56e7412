import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { nodeOf } from '../platform/nodeOf'
import type { SheetFrame as Native } from './SheetFrame'
import { createWaysBack } from './waysBack'

const FOCUSABLE = 'button:enabled, input:enabled, textarea:enabled, a, [tabindex="0"]'

const waysBack = createWaysBack<HTMLElement>()

/** An open sheet takes the keyboard's focus, keeps it while it is open and gives it back at its end. */
export const SheetFrame: typeof Native = ({ title, children }) => {
  const frame = useRef<View>(null)
  const [label, setLabel] = useState(() => title ?? getMessage('Spoken.sheet'))
  // A field in the sheet may have the focus as soon as it is there.
  const [before] = useState(() => document.activeElement as HTMLElement | null)

  useEffect(() => {
    const node = nodeOf(frame)
    const heading = node.querySelector('h1, h2, h3')?.textContent
    if (heading && !title) setLabel(heading)
    waysBack.note(node, before === document.body ? null : before)
    if (!node.contains(document.activeElement)) node.focus({ preventScroll: true })

    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return
      const inside = [...node.querySelectorAll<HTMLElement>(FOCUSABLE)]
      const [first, last] = [inside[0], inside.at(-1)]
      const isLeaving = document.activeElement === (event.shiftKey ? first : last)
      if (first && !isLeaving && document.activeElement !== node) return
      event.preventDefault()
      const next = event.shiftKey ? last : first
      next?.focus()
    }
    // The browser scrolls to what gets the focus while the sheet rises, which would leave the sheet too high.
    const stay = ({ target }: Event) => {
      if (target instanceof HTMLElement && target.parentElement === node) target.scrollTop = 0
    }
    node.addEventListener('keydown', keepInside)
    node.addEventListener('scroll', stay, true)
    return () => {
      node.removeEventListener('keydown', keepInside)
      node.removeEventListener('scroll', stay, true)
      const back = waysBack.from(node)
      // Who has gone on to another field stays there.
      const { activeElement } = document
      if (activeElement === document.body || node.contains(activeElement))
        back?.focus({ preventScroll: true })
    }
  }, [before, title])

  return (
    <View
      ref={frame}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.frame]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { pointerEvents: 'box-none', outlineWidth: 0 } })
