import type { ComponentType } from 'react'

/** Android widens the touch area itself. */
export const TouchArea: ComponentType<{ by: number }> = () => null
