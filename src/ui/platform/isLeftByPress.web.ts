import type { isLeftByPress as native } from './isLeftByPress'

export const isLeftByPress: typeof native = event => {
  const { currentTarget, relatedTarget } = event as unknown as FocusEvent
  const button = (relatedTarget as Element | null)?.closest('button')
  // The buttons beside the field belong to it, and Tab leads to them.
  return button != null && !(currentTarget as Element).parentElement?.contains(button)
}
