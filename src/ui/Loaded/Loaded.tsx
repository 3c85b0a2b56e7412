import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { Load } from '@/core/query/useLoad'
import { FailureLine } from '../ApiErrorView/FailureLine'
import { LoadFailed } from '../ApiErrorView/LoadFailed'

type Props<T> = {
  load: Load<T>
  /** Stands there until the answer has come. */
  placeholder?: ReactNode
  /** One part of several on a page: a failure takes a line there, not a page. */
  isPart?: boolean
  /** Of the room in which the placeholder or the failure stands. */
  waitingStyle?: StyleProp<ViewStyle>
  children: (data: T) => ReactNode
}

/** Draws what was loaded, else why it didn't come with another try, else a placeholder. */
export function Loaded<T>({ load, placeholder, isPart, waitingStyle, children }: Props<T>) {
  const { data, failure, refetch } = load
  if (data !== undefined) return children(data)
  const Failure = isPart ? FailureLine : LoadFailed
  const waiting = failure ? <Failure failure={failure} onTryAgain={refetch} /> : placeholder
  return waitingStyle ? <View style={waitingStyle}>{waiting}</View> : waiting
}
