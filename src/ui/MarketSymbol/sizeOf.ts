import type { ImageStyle, StyleProp } from 'react-native'

type Sized = { width?: number; height?: number }

const DEFAULT_SIZE = { width: 24, height: 24 }

/** The size that a style gives: in a list, width and height both come from the last entry with a width. */
export function sizeOf(style: StyleProp<ImageStyle>) {
  const entries = (Array.isArray(style) ? style : [style]) as (Sized | undefined)[]
  const sized = entries.findLast(entry => entry?.width)
  return sized ? { width: sized.width, height: sized.height } : DEFAULT_SIZE
}
