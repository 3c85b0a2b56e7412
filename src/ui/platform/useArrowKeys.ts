import type { RefObject } from 'react'
import type { Role, View } from 'react-native'

/**
 * Joins the options of a group for the keyboard: the Tab key enters and leaves it as one, the arrow keys
 * move within it, and radio buttons are chosen on the way. The `ref` belongs to the view around them.
 * A list in a window of its own takes the focus when it opens.
 */
type UseArrowKeys = (role: Role, takesFocus?: boolean) => RefObject<View | null> | undefined

/** Android moves the focus by itself. */
export const useArrowKeys: UseArrowKeys = () => undefined
