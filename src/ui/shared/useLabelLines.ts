import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

const SMALLEST_SIZE = 10
/** Every button has room for this much, so that short labels needn't be watched. */
const ALWAYS_FREE = 50
const WIDE_LETTER = /[\u1100-\uffdc]/

/** About how wide a text is at the smallest size that can be read. */
const smallestWidth = (text: string) =>
  Array.from(text, letter => (WIDE_LETTER.test(letter) ? 0.95 : 0.5) * SMALLEST_SIZE).reduce(
    (width, letter) => width + letter,
    0,
  )

/** For a label that shrinks to fit: it takes a second line before it gets too small to read. */
export function useLabelLines(text = '', lines = 1) {
  const [isTooLong, setIsTooLong] = useState(false)
  const width = smallestWidth(text)
  const watch = ({ nativeEvent }: LayoutChangeEvent) =>
    setIsTooLong(width > nativeEvent.layout.width)
  return width > ALWAYS_FREE
    ? { numberOfLines: isTooLong ? Math.max(lines, 2) : lines, onLayout: watch }
    : { numberOfLines: lines }
}
