import { getDaysUntil, nowInSeconds } from '@/core/display/dates'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { getMessage } from '@/i18n/getMessage'
import { useOverTime } from '@/ui/shared/useOverTime'

/** What is left of the wait; nothing once it is over. */
function blockedFor(until = '') {
  if (!(Math.trunc(Date.parse(until) / 1000) > nowInSeconds())) return ''
  const { diffInDays: day, hour, minute } = getDaysUntil(until)
  const title = 'CopyTrading.CopyLeading.blocked.date.title'
  return day > 0 ? getMessage(title, { day }) : getMessage(`${title}.on.day`, { hour, minute })
}

/** Whoever stops leading has to wait before leading again. */
export function useBlockCopyLeading() {
  const until = useCopyLeader().leader?.blocked_until
  const text = useOverTime(() => blockedFor(until))
  return { isBlockedUser: () => text !== '', getBlockUntilText: () => text }
}
