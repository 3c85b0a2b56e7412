import { formatDate } from '@/core/display/dates'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import { getMessage } from '@/i18n/getMessage'

/** From when to when a copy bot ran. */
export const periodOf = ({ start_at, deleted_at }: Partial<PreviousCopyBot> = {}) =>
  [start_at, deleted_at]
    .map(time => formatDate(time, getMessage('utils.common.getRelativeTime.date.format')))
    .join(' - ')
