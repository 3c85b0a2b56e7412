import { startTransition, useEffect, useState, type ReactNode } from 'react'

const FIRST_DRAWING_MS = 300

/** What only comes when it is called for makes way for the first screen. */
export function Later({ children }: { children: ReactNode }) {
  const [isTime, setIsTime] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsTime(true)), FIRST_DRAWING_MS)
    return () => clearTimeout(timer)
  }, [])
  return isTime && children
}
