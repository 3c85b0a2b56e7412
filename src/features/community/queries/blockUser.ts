import { queryOptions, useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { changeOfUser, keptOfUser } from '@/core/session/userQuery'
import { apiBanUser, apiDeleteBanUser, apiGetBanUserIdList } from '../api/blocks'

const blockedOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.blockUser.getBlockUser(userId),
    ...keptOfUser(userId, async () => (await quietDataOrThrow(apiGetBanUserIdList())) ?? []),
    refetchInterval: 180_000,
  })

const mutateBlockUser = (id: string) =>
  changeOfUser(apiBanUser(id), userId => patch(blockedOf(userId).queryKey, addId(id)))

const mutateUnblockUser = (id: string) =>
  changeOfUser(apiDeleteBanUser(id), userId => patch(blockedOf(userId).queryKey, removeId(id)))

/** Whom the signed-in user has blocked: their posts don't show. */
export function useBlockUser() {
  const { data: blockUsers, isLoading, refetch } = useQuery(blockedOf(useSignedInId()))
  return {
    blockUsers,
    isLoading,
    refetch,
    isBlockUser: (id: string) => blockUsers?.includes(id) ?? false,
    mutateBlockUser,
    mutateUnblockUser,
  }
}
