import { SECOND } from '@/core/config/time'
import { showToast } from '@/core/feedback/showToast'
import { sendEvent } from '@/core/telemetry/events'

/** Tells of points that something has earned; `visibilityTime` is 5 seconds unless given. */
export function showPointToast(point: number, event: string, visibilityTime?: number, id?: string) {
  sendEvent(event)
  showToast({
    contentType: 'point',
    point,
    position: 'top',
    id,
    visibilityTime: visibilityTime || 5 * SECOND,
  })
}
