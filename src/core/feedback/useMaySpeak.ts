import { isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { currentToast } from './showToast'

/** Whether something may come unasked: nothing lies over the screen, and the user hasn't just been told anything. */
export function useMaySpeak() {
  const isCovered = useCell(isScreenCovered)
  const isTold = useCell(currentToast, toast => toast !== undefined)
  return !isCovered && !isTold
}
