import { useEffect, useState } from 'react'
import { keyboard } from '@/core/device/keyboard'

/** How far the keyboard reaches above the system's lower bar, 0 while there is none. */
export function useKeyboardHeight() {
  // A field of the last screen may have opened it.
  const [height, setHeight] = useState(keyboard.height)
  useEffect(() => keyboard.listen(setHeight), [])
  return height
}
