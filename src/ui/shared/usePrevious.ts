import { useEffect, useRef } from 'react'

/** The value of the previous draw; at the first draw the value itself. */
export function usePrevious<T>(value: T) {
  const previous = useRef(value)
  useEffect(() => {
    previous.current = value
  }, [value])
  // eslint-disable-next-line react-hooks/refs -- what the last draw left is what is asked for
  return previous.current
}
