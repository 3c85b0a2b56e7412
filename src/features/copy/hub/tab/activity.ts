import { isNotEmptyArray } from '@/core/display/utilities'
import { together, type Load } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import { useQueryGetCopierPrevious } from '@/features/copy/bots/queries/copierPrevious'
import { useCopyBots, useMayLackBot } from '@/features/copy/bots/queries/copyBots'
import type { LeaderMe } from '@/features/copy/leaders/api/leader'
import { useCopyLeader, useMayLackLeader } from '@/features/copy/leaders/queries/copyLeader'

export const hasCopied = (bots?: CopyBot[], endedBots?: PreviousCopyBot[]) =>
  isNotEmptyArray(bots) || isNotEmptyArray(endedBots)

export const hasLed = (leader?: LeaderMe) =>
  isNotEmptyArray(leader?.keys) || (leader?.total_paid ?? 0) > 0

/** Whether the user has ever copied: one bot says so, listed yet or not, but only both lists can deny it. */
export function useCopying(): Load<boolean> {
  const running = useCopyBots()
  const ended = useQueryGetCopierPrevious()
  const mayLackBot = useMayLackBot()
  const both = together({ running, ended })
  const copies = hasCopied(running.data, ended.data) || mayLackBot
  return { ...both, data: copies || (both.data ? false : undefined) }
}

/** Whether the user has ever led. */
export function useLeading(): Load<boolean> {
  const leading = useCopyLeader()
  const mayLackLeader = useMayLackLeader()
  return { ...leading, data: leading.data && (hasLed(leading.data) || mayLackLeader) }
}

/** Whether the user has done either. A guest has not. */
export function useCopyingOrLeading(): Load<boolean> {
  const copying = useCopying()
  const leading = useLeading()
  const isGuest = useSignedInId() === ''
  const both = together({ copying, leading })
  const isDenied = isGuest || both.data !== undefined
  return { ...both, data: copying.data || leading.data || (isDenied ? false : undefined) }
}
