import { queryOptions } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import {
  isLate,
  noteLateRow,
  rowsNow,
  takeRows,
  useKnownList,
  useMayLackRow,
} from '@/features/copy/shared/queries/lateRows'
import { apiFetchLeaderMe, type LeaderKey, type LeaderMe } from '../api/leader'

export const holds = (leading: LeaderMe | undefined, leaderId: string) =>
  leading?.keys?.some(({ id }) => id === leaderId) ?? false

export function leadingOf(userId: string) {
  const queryKey = QueryCacheKeys.mine.getCopyLeaders(userId)
  return queryOptions({
    queryKey,
    ...keptOfUser(userId, async () => {
      const leader: LeaderMe = (await quietDataOrThrow(apiFetchLeaderMe())) ?? {}
      const keys = takeRows(queryKey, leader.keys ?? [])
      setPropertyOfUser(userId, 'copyLeader_all_count', leader.keys && keys.length)
      return leader.keys ? { ...leader, keys } : leader
    }),
    refetchInterval: () => (isLate(queryKey) ? 3 * SECOND : 10 * MINUTE),
  })
}

/** Shows whether a key leads, also while the list lags behind. */
export function noteLeading(userId: string, leaderId: string, leads: boolean) {
  const { queryKey } = leadingOf(userId)
  noteLateRow(queryKey, leaderId, leads ? {} : undefined)
  patch<LeaderMe>(queryKey, leading =>
    leading?.keys ? { ...leading, keys: rowsNow(queryKey, leading.keys) } : leading,
  )
}

/** Whether a key of the signed-in user may lead that the list lacks. */
export const useMayLackLeader = () => useMayLackRow(leadingOf(useSignedInId()).queryKey)

/** The signed-in user's own copy leading. */
export function useCopyLeader() {
  const userId = useSignedInId()
  const load = useLoad(leadingOf(userId))
  const leader = load.data
  const sumOf = (count: 'copier' | 'max_copier') =>
    (leader?.keys ?? []).reduce((sum: number, key: LeaderKey) => sum + (key[count] ?? 0), 0)
  return {
    ...load,
    leader,
    isLoading: userId !== '' && !leader,
    totalCopier: () => sumOf('copier'),
    totalCopierMax: () => sumOf('max_copier'),
    isMineLeader: (leaderId: string) => holds(leader, leaderId),
  }
}

/** The same for whoever says that no key leads. */
export const useKnownCopyLeader = () =>
  useKnownList(leadingOf(useSignedInId()), ({ keys = [] }) => keys.length === 0)
