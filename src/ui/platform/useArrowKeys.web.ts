import { useEffect, useRef } from 'react'
import type { Role, View } from 'react-native'
import { nodeOf } from './nodeOf'
import type { useArrowKeys as native } from './useArrowKeys'

const STEPS: Record<string, number | undefined> = {
  ArrowLeft: -1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowDown: 1,
}

const isChosen = (option: HTMLElement) =>
  option.ariaChecked === 'true' || option.ariaSelected === 'true'

function optionsOf(group: HTMLElement, role: Role) {
  const options = [
    ...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
  ]
  return { options, chosen: options.find(isChosen) ?? options[0] }
}

function stopAt(stop: HTMLElement | undefined, options: HTMLElement[]) {
  for (const option of options) option.tabIndex = option === stop ? 0 : -1
}

export const useArrowKeys: typeof native = (role, takesFocus = false) => {
  const group = useRef<View>(null)

  // After every draw, since each one may choose another option.
  useEffect(() => {
    const { options, chosen } = optionsOf(nodeOf(group), role)
    stopAt(chosen, options)
  })

  useEffect(() => {
    if (!takesFocus) return
    const node = nodeOf(group)
    // The window around the list remembers first where the focus was.
    const frame = requestAnimationFrame(() => optionsOf(node, role).chosen?.focus())
    return () => cancelAnimationFrame(frame)
  }, [role, takesFocus])

  useEffect(() => {
    const node = nodeOf(group)
    const onKeyDown = (event: KeyboardEvent) => {
      const { options } = optionsOf(node, role)
      const at = options.indexOf(document.activeElement as HTMLElement)
      const step = STEPS[event.key]
      if (at < 0 || !step) return
      event.preventDefault()
      event.stopPropagation()
      const next = options.at((at + step) % options.length)!
      stopAt(next, options)
      next.focus()
      if (role === 'radio') next.click()
    }
    node.addEventListener('keydown', onKeyDown)
    return () => node.removeEventListener('keydown', onKeyDown)
  }, [role])

  return group
}
