import { queryOptions, useQuery } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { createEmitter } from '@/core/device/emitter'
import { dataOr, quietDataOrThrow } from '@/core/http/results'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { useCached } from '@/core/query/useCached'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { keptOfUser, ofUser } from '@/core/session/userQuery'
import { getMessage } from '@/i18n/getMessage'
import { apiBanUser, apiDeleteBanUser, apiGetBanList, apiGetBanUserIdList } from '../api/blocks'

const blockedOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.blockUser.getBlockUser(userId),
    ...keptOfUser(userId, async () => (await quietDataOrThrow(apiGetBanUserIdList())) ?? []),
    refetchInterval: 3 * MINUTE,
  })

/** Somebody can only be one of the two: neither press overtakes the other. */
const blockOf = (id: string) => `block ${id}`
export const useIsBlockUnderWay = (id: string) => useIsUnderWay(blockOf(id))

/** Tells of everybody whom the user blocks, by their id. */
export const blockedUsers = createEmitter<string>()

const changeBlock = (id: string, isBlocked: boolean, name?: string) =>
  sendOnce({
    what: blockOf(id),
    about: { name, place: getMessage('SettingsAccount.SettingsBlockUser.title') },
    call: () => (isBlocked ? apiBanUser(id) : apiDeleteBanUser(id)),
    look: async userId => (await askOnce(blockedOf(userId)))?.includes(id) === isBlocked,
    apply(userId) {
      patch(blockedOf(userId).queryKey, isBlocked ? addId(id) : removeId(id))
      if (isBlocked) blockedUsers.emit(id)
    },
  })

export const mutateBlockUser = (id: string, name?: string) => changeBlock(id, true, name)
export const mutateUnblockUser = (id: string, name?: string) => changeBlock(id, false, name)

/** Whom the signed-in user has blocked: their posts don't show. */
export function useBlockUser() {
  const { data: blockUsers, isLoading, refetch } = useQuery(blockedOf(useSignedInId()))
  return {
    blockUsers,
    isLoading,
    refetch,
    isBlockUser: (id: string) => blockUsers?.includes(id) ?? false,
  }
}

/** One user, for the row that shows them: the others aren't drawn again. Until the list is there, `known` stands in. */
export const useIsBlocked = (id: string, known = false) =>
  useCached<string[], boolean>(
    blockedOf(useSignedInId()).queryKey,
    ids => ids?.includes(id) ?? known,
  )

const blockListOf = (userId: string) =>
  queryOptions({
    queryKey: ['blockList', userId],
    ...ofUser(userId, () => {
      // Whoever was blocked on another device would look as if they weren't.
      void queryClient.invalidateQueries({ queryKey: blockedOf(userId).queryKey })
      return dataOr(apiGetBanList(), [])
    }),
    // Whoever is unblocked stays in the list until it is loaded anew.
    staleTime: Infinity,
    gcTime: 0,
  })

/** Whom the user has blocked, with name and picture. */
export const useBlockList = () => useLoad(blockListOf(useSignedInId()))
