import { isNotEmptyArray } from '@/core/display/utilities'
import type { PreviousCopyBot } from '@/features/copy/bots/api/copierPrevious'
import type { CopyBot } from '@/features/copy/bots/api/copyBots'
import {
  reloadCopierPrevious,
  useQueryGetCopierPrevious,
} from '@/features/copy/bots/queries/copierPrevious'
import { reloadCopyBots, useCopyBots } from '@/features/copy/bots/queries/copyBots'
import type { LeaderMe } from '@/features/copy/leaders/api/leader'
import { reloadCopyLeader, useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'

export const hasCopied = (bots?: CopyBot[], endedBots?: PreviousCopyBot[]) =>
  isNotEmptyArray(bots) || isNotEmptyArray(endedBots)

export const hasLed = (leader?: LeaderMe) =>
  isNotEmptyArray(leader?.keys) || (leader?.total_paid ?? 0) > 0

/** What the user has done on one side of copy trading. */
export type Activity = {
  /** Nobody knows before the lists are there. */
  isActive?: boolean
  /** Why nobody knows. */
  failure?: Error
  reload: () => Promise<unknown>
}

export function useCopying(): Activity {
  const { copyBots, failure: botsFailure } = useCopyBots()
  const { data: endedBots, failure: endedFailure } = useQueryGetCopierPrevious()
  return {
    isActive: hasCopied(copyBots, endedBots) || (copyBots && endedBots ? false : undefined),
    failure: botsFailure ?? endedFailure,
    reload: () => Promise.all([reloadCopyBots(), reloadCopierPrevious()]),
  }
}

export function useLeading(): Activity {
  const { leader, failure } = useCopyLeader()
  return { isActive: leader && hasLed(leader), failure, reload: reloadCopyLeader }
}
