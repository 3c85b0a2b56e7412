import { View } from 'react-native'
import type { WhileTyping as native } from './WhileTyping'

// A browser ends the typing first, and would hide what a phone does with a press.
const keepFocus = { onMouseDown: (event: MouseEvent) => event.preventDefault() }

export const WhileTyping: typeof native = props => <View {...props} {...keepFocus} />
