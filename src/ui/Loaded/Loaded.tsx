import type { ReactNode } from 'react'
import type { Load } from '@/core/query/useLoad'
import { LoadFailed } from '../ApiErrorView/LoadFailed'

type Props<T> = {
  load: Load<T>
  /** Stands there until the answer has come. */
  placeholder?: ReactNode
  children: (data: T) => ReactNode
}

/** Draws what was loaded, else why it didn't come with another try, else a placeholder. */
export function Loaded<T>({ load, placeholder, children }: Props<T>) {
  const { data, failure, refetch } = load
  if (data !== undefined) return children(data)
  return failure ? <LoadFailed failure={failure} onTryAgain={refetch} /> : placeholder
}
