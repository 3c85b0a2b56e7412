import { getRelativeTime } from '@/core/display/dates'
import { useOverTime } from './useOverTime'

/** How long ago something was, for as long as it is in view. */
export const useRelativeTime = (seconds: number) => useOverTime(() => getRelativeTime(seconds))
