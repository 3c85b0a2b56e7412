import type { RefObject } from 'react'
import type { View } from 'react-native'

/** For a view that can't be seen: beside "aria-hidden" and no pointer events, a phone needs no more. */
export const useInert = (_isInert: boolean): RefObject<View | null> | undefined => undefined
