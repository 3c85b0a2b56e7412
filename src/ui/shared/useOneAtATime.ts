import { useRef, useState } from 'react'

/** Runs a task unless the last one still runs, which `isRunning` tells. A task deals with its own failure. */
export function useOneAtATime() {
  const [isRunning, setIsRunning] = useState(false)
  // Two quick presses come before anything is drawn anew.
  const running = useRef<object>(undefined)

  /** Waits no more for the task that still runs, so that the next one can start. */
  const letGo = () => {
    running.current = undefined
    setIsRunning(false)
  }

  const run = async (task: () => Promise<void>) => {
    if (running.current) return
    const own = {}
    running.current = own
    setIsRunning(true)
    try {
      await task()
    } finally {
      if (running.current === own) letGo()
    }
  }
  return { isRunning, run, letGo }
}
