import { lazy, Suspense, useEffect, useState, type ComponentType } from 'react'
import { SECOND } from '@/core/config/time'
import { useHasFirstRanking } from '@/features/rankings/queries/rank'

const LONGEST_WAIT = 10 * SECOND

const Nothing = () => null

/**
 * A component that leaves the start of the app to the first ranking, with all that it loads. One whose code
 * doesn't come stays away until the next start.
 */
export function afterFirstRanking<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Late = lazy<ComponentType<Props>>(() =>
    load().then(
      component => ({ default: component }),
      () => ({ default: Nothing }),
    ),
  )
  return function AfterFirstRanking(props: Props) {
    const hasRanking = useHasFirstRanking()
    const [isDue, setIsDue] = useState(false)
    useEffect(() => {
      const draw = () => setIsDue(true)
      if (hasRanking) {
        // It is there, but still has to be drawn.
        const idle = requestIdleCallback(draw, { timeout: 3 * SECOND })
        return () => cancelIdleCallback(idle)
      }
      // A link may have opened the app elsewhere, where no ranking is loaded.
      const timer = setTimeout(draw, LONGEST_WAIT)
      return () => clearTimeout(timer)
    }, [hasRanking])
    if (!isDue) return null
    return (
      <Suspense>
        <Late {...props} />
      </Suspense>
    )
  }
}
