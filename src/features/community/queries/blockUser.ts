/*
 * Keeps the ids of those whom the signed-in user has blocked as one cached list per user. The hook
 * reads it, and blocking or unblocking patches the same list through `apply`.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { sendOnce } from '@/core/session/sendOnce'
import { keptOfUser } from '@/core/session/userQuery'
import { apiBanUser, apiDeleteBanUser, apiGetBanUserIdList } from '../api/blocks'

/**
 * An answer without data becomes an empty list, as a query may not resolve to undefined. It is
 * fetched again every three minutes.
 */
const blockedOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.blockUser.getBlockUser(userId),
    ...keptOfUser(userId, async () => (await quietDataOrThrow(apiGetBanUserIdList())) ?? []),
    refetchInterval: 180_000,
  })

const mutateBlockUser = (id: string) =>
  sendOnce({
    what: `block ${id}`,
    call: () => apiBanUser(id),
    apply: userId => patch(blockedOf(userId).queryKey, addId(id)),
  })

/**
 * Bears the same `what` as blocking, `block ben` for ben, so both directions share one name.
 */
const mutateUnblockUser = (id: string) =>
  sendOnce({
    what: `block ${id}`,
    call: () => apiDeleteBanUser(id),
    apply: userId => patch(blockedOf(userId).queryKey, removeId(id)),
  })

/** Whom the signed-in user has blocked: their posts don't show. */
export function useBlockUser() {
  const { data: blockUsers, isLoading, refetch } = useQuery(blockedOf(useSignedInId()))
  return {
    blockUsers,
    isLoading,
    refetch,
    // False as long as the list hasn't come.
    isBlockUser: (id: string) => blockUsers?.includes(id) ?? false,
    mutateBlockUser,
    mutateUnblockUser,
  }
}
