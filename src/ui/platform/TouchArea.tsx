import type { ComponentType } from 'react'
import type { Insets } from 'react-native'

/** Android widens the touch area itself. */
export const TouchArea: ComponentType<{ by: number | Insets }> = () => null
