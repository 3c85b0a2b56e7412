import { formatDate } from '@/core/display/dates'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'

const PATTERN = 'utils.common.getRelativeTime.dateWithTime.withoutDateType.format'

type Props = { owner?: string; time: number | string }

/** Who wrote a post, where that is known, and when. */
export const PostInfo = ({ owner, time }: Props) => (
  <Text font="caption2" color="Gray03" numberOfLines={1}>
    {[owner, formatDate(time, getMessage(PATTERN))].filter(Boolean).join(' · ')}
  </Text>
)
