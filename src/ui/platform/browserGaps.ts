import { TextInput } from 'react-native'

// What the browser build leaves out and libraries rely on.

type InputState = Record<'currentlyFocusedField' | 'currentlyFocusedInput', () => unknown>
const inputState = TextInput.State as unknown as InputState
inputState.currentlyFocusedInput ??= () => inputState.currentlyFocusedField()

type ScrollViewNode = HTMLElement & {
  getScrollResponder?: () => { scrollResponderHandleMomentumScrollEnd(event: object): void }
}
document.addEventListener(
  'scrollend',
  ({ target }) => {
    const node = target as ScrollViewNode
    const nativeEvent = {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
    }
    node.getScrollResponder?.().scrollResponderHandleMomentumScrollEnd({ nativeEvent })
  },
  true,
)

// Screen readers and some browsers press a control without giving it the focus. Without it, a dialog
// wouldn't know where to leave the focus when it closes.
document.addEventListener(
  'click',
  ({ target }) => {
    const control = (target as Element).closest<HTMLElement>('button, a, [tabindex]')
    if (!control?.contains(document.activeElement)) control?.focus({ preventScroll: true })
  },
  true,
)

// On a phone nobody gets to what a view cuts off at its side. A browser moves there when it brings something into
// view, and leaves no way back.
document.addEventListener(
  'scroll',
  ({ target }) => {
    if (!(target instanceof Element) || target.scrollLeft === 0) return
    if (getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0
  },
  true,
)
