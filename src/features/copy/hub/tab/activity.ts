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

/** Whether the user has ever copied: one bot says so, but only both lists can deny it. */
export function useCopying(): Load<boolean> {
  const running = useCopyBots()
  const ended = useQueryGetCopierPrevious()
  const mayLackBot = useMayLackBot()
  const both = together({ running, ended })
  const isDenied = both.data !== undefined && !mayLackBot
  const data = hasCopied(running.data, ended.data) || (isDenied ? false : undefined)
  return { ...both, data }
}

/** Whether the user has ever led. */
export function useLeading(): Load<boolean> {
  const leading = useCopyLeader()
  const mayLackLeader = useMayLackLeader()
  const isDenied = leading.data !== undefined && !mayLackLeader
  return { ...leading, data: hasLed(leading.data) || (isDenied ? false : undefined) }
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
