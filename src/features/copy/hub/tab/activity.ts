import { isNotEmptyArray } from '@/core/display/utilities'
import { together, type Load } from '@/core/query/useLoad'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import { useQueryGetCopierPrevious } from '@/features/copy/bots/queries/copierPrevious'
import { useCopyBots } from '@/features/copy/bots/queries/copyBots'
import type { LeaderMe } from '@/features/copy/leaders/api/leader'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'

export const hasCopied = (bots?: CopyBot[], endedBots?: PreviousCopyBot[]) =>
  isNotEmptyArray(bots) || isNotEmptyArray(endedBots)

export const hasLed = (leader?: LeaderMe) =>
  isNotEmptyArray(leader?.keys) || (leader?.total_paid ?? 0) > 0

/** Whether the user has ever copied: one bot says so, but only both lists can deny it. */
export function useCopying(): Load<boolean> {
  const running = useCopyBots()
  const ended = useQueryGetCopierPrevious()
  const both = together({ running, ended })
  return { ...both, data: hasCopied(running.data, ended.data) || (both.data && false) }
}

/** Whether the user has ever led. */
export function useLeading(): Load<boolean> {
  const leading = useCopyLeader()
  return { ...leading, data: leading.data && hasLed(leading.data) }
}
