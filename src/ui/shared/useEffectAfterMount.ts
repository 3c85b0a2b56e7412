import { useEffect, useEffectEvent, useRef, type DependencyList } from 'react'

/** Runs the newest step after every change of the values, but not when they first appear. */
export function useEffectAfterMount(step: () => void, values: DependencyList) {
  const run = useEffectEvent(step)
  const isFirst = useRef(true)
  useEffect(() => {
    if (isFirst.current) isFirst.current = false
    else run()
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller names the values
  }, values)
}
