import type { BlurEvent } from 'react-native'

/** Whether a field loses the focus to a button that is being pressed. On a phone it keeps it. */
export const isLeftByPress: (event: BlurEvent) => boolean = () => false
