import { useRef, useState } from 'react'

/** Runs a task unless the last one still runs, which `isRunning` tells. A task deals with its own failure. */
export function useOneAtATime() {
  const [isRunning, setIsRunning] = useState(false)
  // Two quick presses come before anything is drawn anew.
  const running = useRef(false)

  const run = async (task: () => Promise<void>) => {
    if (running.current) return
    running.current = true
    setIsRunning(true)
    try {
      await task()
    } finally {
      running.current = false
      setIsRunning(false)
    }
  }
  return { isRunning, run }
}
