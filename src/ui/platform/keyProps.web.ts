import type { GestureResponderEvent } from 'react-native'
import type { keyProps as native } from './keyProps'

const TAKES_SPACE = ['checkbox', 'combobox', 'menuitem', 'option', 'radio', 'switch', 'tab']

/** The space bar presses whatever isn't a link; a button knows that by itself. */
export const keyProps: typeof native = (role, focusInside, onPress) => ({
  dataSet: focusInside ? { focus: 'inside' } : undefined,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ' || !TAKES_SPACE.includes(role)) return
    event.preventDefault()
    onPress?.(event as unknown as GestureResponderEvent)
  },
})
