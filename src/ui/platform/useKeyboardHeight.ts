import { useEffect, useState } from 'react'
import { keyboard } from '@/core/device/keyboard'

/** The height that the keyboard covers, 0 while there is none. */
export function useKeyboardHeight() {
  // A field of the last screen may have opened it.
  const [height, setHeight] = useState(keyboard.height)
  useEffect(() => keyboard.listen(setHeight), [])
  return height
}
