import { notifyManager, queryOptions, useQuery } from '@tanstack/react-query'
import { atom } from 'jotai'
import type { ApiResult } from '@/core/http/api'
import { quietDataOrThrow } from '@/core/http/results'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { apiGetSubscribing, apiSubscribeUser, apiUnsubscribeUser } from '@/core/session/profile'
import { changeOfUser, keptOfUser } from '@/core/session/userQuery'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

const followingOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.followingUser.getSimpleFollowingUsers(userId),
    ...keptOfUser(userId, async () => {
      const users = await quietDataOrThrow(apiGetSubscribing(userId))
      return (users ?? []).map(user => user.user_id)
    }),
    refetchInterval: 180_000,
  })

type FollowChange = { id: string; receive_notification?: boolean }

/** The changes that the service has yet to answer. Every press is sent, so one may stand here twice. */
const underWay = atom<{ userId: string; id: string }[]>([])

function changeFollowing<T>(
  id: string,
  call: Promise<ApiResult<T>>,
  update: (ids?: string[]) => string[],
) {
  const own = { userId: signedInId(), id }
  cellStore.set(underWay, all => [...all, own])
  const end = () => cellStore.set(underWay, all => all.filter(other => other !== own))

  const change = changeOfUser(call, userId => patch(followingOf(userId).queryKey, update))
  // Behind the news of the changed list: a button would otherwise show its old state in between.
  const endInTurn = () => notifyManager.schedule(end)
  change.then(endInTurn, endInTurn)
  return change
}

const mutateFollowUser = ({ id, receive_notification = true }: FollowChange) =>
  changeFollowing(id, apiSubscribeUser({ followee_id: id, receive_notification }), addId(id))

const mutateUnFollowUser = (id: string) =>
  changeFollowing(id, apiUnsubscribeUser({ followee_id: id }), removeId(id))

/** Whether the user has pressed to follow this trader, or to stop it, and the service hasn't answered yet. */
export const useIsFollowUnderWay = (id: string) =>
  useCell(underWay, all => all.some(change => change.id === id && change.userId === signedInId()))

/** Whom the signed-in user follows. Every follow button reads this list, and changes it. */
export function useFollowingUser() {
  const { data, refetch } = useQuery(followingOf(useSignedInId()))
  return {
    simpleFollowingUsers: data,
    refetch,
    getFollowingUser: (id?: string) => Boolean(id && data?.includes(id)),
    mutateFollowUser,
    mutateUnFollowUser,
  }
}
