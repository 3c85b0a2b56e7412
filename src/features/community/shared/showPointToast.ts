import { showToast } from '@/core/feedback/showToast'
import { sendEvent } from '@/core/telemetry/events'

const FIVE_SECONDS = 5000

/** Tells of points that something has earned; `visibilityTime` is 5 seconds unless given. */
export function showPointToast(point: number, event: string, visibilityTime?: number, id?: string) {
  sendEvent(event)
  showToast({
    contentType: 'point',
    point,
    position: 'top',
    id,
    visibilityTime: visibilityTime || FIVE_SECONDS,
  })
}
