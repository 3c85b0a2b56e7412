import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'

type UseMouseScroll = (row: RefObject<ScrollView | null>) => void

/** A finger moves the row by itself. */
export const useMouseScroll: UseMouseScroll = () => {}
