import { useEffect, useState } from 'react'
import { keyboard } from '@/core/device/keyboard'

/** The height that the keyboard covers, 0 while there is none. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0)
  useEffect(() => keyboard.listen(setHeight), [])
  return height
}
