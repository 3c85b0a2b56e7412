import { queryOptions } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import { apiFetchLeaderMe, type LeaderKey } from '../api/leader'

export const leadingOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.mine.getCopyLeaders(userId),
    ...keptOfUser(userId, async () => {
      const leader = (await quietDataOrThrow(apiFetchLeaderMe())) ?? {}
      setPropertyOfUser(userId, 'copyLeader_all_count', leader.keys?.length)
      return leader
    }),
    refetchInterval: 10 * MINUTE,
  })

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
    isMineLeader: (leaderId: string) => leader?.keys?.some(({ id }) => id === leaderId) ?? false,
  }
}
