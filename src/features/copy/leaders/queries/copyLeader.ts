import { queryOptions } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { keptOfUser } from '@/core/session/userQuery'
import { apiFetchLeaderMe, type LeaderKey, type LeaderMe } from '../api/leader'

/** So long the list may name who has resigned, or lack a new leader. */
const LAG = 5 * MINUTE

/** Keys as an answer has left them, leading or not, until the list shows that. */
const awaited = new Map<string, { leads: boolean; since: number }>()

export const awaitLeading = (leaderId: string, leads: boolean) =>
  awaited.set(leaderId, { leads, since: Date.now() })

/** For whoever asks for the opposite now: from then on only the list tells. */
export const awaitNoLonger = (leaderId: string) => awaited.delete(leaderId)

export const holds = (leading: LeaderMe | undefined, leaderId: string) =>
  leading?.keys?.some(({ id }) => id === leaderId) ?? false

function asAwaited(leading: LeaderMe): LeaderMe {
  for (const [id, { leads, since }] of awaited)
    if (holds(leading, id) === leads || Date.now() > since + LAG) awaited.delete(id)
  const { keys } = leading
  return keys ? { ...leading, keys: keys.filter(({ id }) => !awaited.has(id)) } : leading
}

export const leadingOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.mine.getCopyLeaders(userId),
    ...keptOfUser(userId, async () => {
      const leader = asAwaited((await quietDataOrThrow(apiFetchLeaderMe())) ?? {})
      setPropertyOfUser(userId, 'copyLeader_all_count', leader.keys?.length)
      return leader
    }),
    refetchInterval: () => (awaited.size > 0 ? 3 * SECOND : 10 * MINUTE),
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
