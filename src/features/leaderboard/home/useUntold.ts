import type { Load } from '@/core/query/useLoad'
import { useFirstFailure } from '@/features/rankings/queries/rank'

/** A section's load. When nothing can be loaded, the first section says so for all. */
export function useUntold<T>(load: Load<T>, isFirst = false): Load<T> {
  const isTold = useFirstFailure() !== undefined && !isFirst
  return isTold ? { ...load, failure: undefined } : load
}
