import { getDaysUntil, nowInSeconds } from '@/core/display/dates'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { getMessage } from '@/i18n/getMessage'

/** Whoever stops leading has to wait before leading again. Each call tells how things stand by then. */
export function useBlockCopyLeading() {
  const until = useCopyLeader().leader?.blocked_until
  const isBlockedUser = () => Math.trunc(Date.parse(until ?? '') / 1000) > nowInSeconds()
  const getBlockUntilText = () => {
    if (!isBlockedUser()) return ''
    const { diffInDays: day, hour, minute } = getDaysUntil(until)
    const title = 'CopyTrading.CopyLeading.blocked.date.title'
    return day > 0 ? getMessage(title, { day }) : getMessage(`${title}.on.day`, { hour, minute })
  }
  return { isBlockedUser, getBlockUntilText }
}
