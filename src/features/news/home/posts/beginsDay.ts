import { isSameDay } from '@/core/display/dates'
import type { HubPostRecord } from '../../api/hubPosts'

type Timed = Pick<HubPostRecord, 'priority'>

/** Whether another day begins with a post. Beside one without a time nobody knows. */
export const beginsDay = ({ priority: time }: Timed, { priority: timeBefore }: Timed = {}) =>
  time && timeBefore ? !isSameDay(new Date(time * 1000), new Date(timeBefore * 1000)) : false
