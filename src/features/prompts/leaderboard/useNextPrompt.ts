import { useRef } from 'react'

/** The next prompt follows the end of one, unless the user has gone where that one leads. */
export function useNextPrompt(onNextEvent: () => void) {
  const hasLeft = useRef(false)
  return {
    onOpen: () => {
      hasLeft.current = false
    },
    leave: () => {
      hasLeft.current = true
    },
    goOn: () => {
      if (!hasLeft.current) onNextEvent()
    },
  }
}
