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
    const contentOffset = { x: node.scrollLeft, y: node.scrollTop }
    node
      .getScrollResponder?.()
      .scrollResponderHandleMomentumScrollEnd({ nativeEvent: { contentOffset } })
  },
  true,
)
