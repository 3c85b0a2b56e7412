import type { GestureResponderEvent } from 'react-native'
import type { keyProps as native } from './keyProps'

const TAKES_SPACE = ['checkbox', 'combobox', 'menuitem', 'option', 'radio', 'switch', 'tab']

const keyOf = (role: string) =>
  role === 'link' ? 'Enter' : TAKES_SPACE.includes(role) ? ' ' : undefined

/** Enter presses a link and the space bar whatever else isn't a button, which knows that by itself. */
export const keyProps: typeof native = (role, focusInside, onPress) => ({
  dataSet: focusInside ? { focus: 'inside' } : undefined,
  onKeyDown: (event: KeyboardEvent) => {
    // A link may hold a button, whose keys are its own.
    if (event.key !== keyOf(role) || event.target !== event.currentTarget) return
    event.preventDefault()
    onPress?.(event as unknown as GestureResponderEvent)
  },
})
