import { queryOptions, useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { apiGetSubscribing, apiSubscribeUser, apiUnsubscribeUser } from '@/core/session/profile'
import { changeOfUser, keptOfUser } from '@/core/session/userQuery'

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

const mutateFollowUser = ({ id, receive_notification = true }: FollowChange) =>
  changeOfUser(apiSubscribeUser({ followee_id: id, receive_notification }), userId =>
    patch(followingOf(userId).queryKey, addId(id)),
  )

const mutateUnFollowUser = (id: string) =>
  changeOfUser(apiUnsubscribeUser({ followee_id: id }), userId =>
    patch(followingOf(userId).queryKey, removeId(id)),
  )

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
