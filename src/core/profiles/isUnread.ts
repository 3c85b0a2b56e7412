import type { ProfileKeySummary } from './profile'

/** Whether nobody knows yet what lies on a key, since it is still being connected. */
export const isUnread = ({ is_first_time, total_value }: ProfileKeySummary) =>
  is_first_time && !total_value

/** Whether the figures of a portfolio mean anything: while all of its keys are unread, a 0 is none. */
export const hasFigures = (keys?: readonly ProfileKeySummary[]) =>
  Boolean(keys?.some(key => !isUnread(key)))
