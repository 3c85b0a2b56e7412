import { queryOptions, useQuery } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import type { ApiResult } from '@/core/http/api'
import { quietDataOrThrow, successOnly, tellOfFailure, type About } from '@/core/http/results'
import { addId, patch, removeId } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce, reload } from '@/core/query/reload'
import { useCached } from '@/core/query/useCached'
import { rememberUser, signedInId, useSignedInId } from '@/core/session/currentUser'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { patchMe } from '@/core/session/useMe'
import { keptOfUser } from '@/core/session/userQuery'
import { FeedType } from '@/core/state/feedType'
import { getMessage } from '@/i18n/getMessage'
import { apiGetSubscribing, apiSubscribeUser, apiUnsubscribeUser } from '../api/follows'
import { reloadProfileOther } from './profileOther'

const followingOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.followingUser.getSimpleFollowingUsers(userId),
    ...keptOfUser(userId, async () => {
      const users = await quietDataOrThrow(apiGetSubscribing(userId))
      return (users ?? []).map(user => user.user_id)
    }),
    refetchInterval: 3 * MINUTE,
  })

/**
 * Has what a user sees by whom they follow loaded anew by whoever shows it next. Until then the rows stay where
 * they are.
 */
function expireFollowed(userId: string, followedId: string) {
  const { rank, timeline } = QueryCacheKeys
  for (const queryKey of [
    [...timeline.keyId, 'getFeeds', FeedType.Subscribed],
    // Some posts are for followers only.
    timeline.getUserFeeds(followedId, userId),
    [...rank.keyId, 'getLeagueRank', userId],
  ])
    void queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
  // It doesn't load by itself when the user returns to it from a profile.
  void queryClient.invalidateQueries({ queryKey: [...rank.keyId, 'getFollowingRank', userId] })
}

/** Brings the list, its count and the open profile up to date. */
function showFollowing(userId: string, id: string, change: (ids?: string[]) => string[]) {
  const { queryKey } = followingOf(userId)
  patch(queryKey, change)
  const ids = queryClient.getQueryData(queryKey)
  if (ids) patchMe(userId, { following: ids.length })
  void reloadProfileOther(id, userId)
  expireFollowed(userId, id)
}

type FollowChange = { id: string; name?: string; receive_notification?: boolean }

// One name for both, so that neither overtakes the other.
const followOf = (id: string) => `follow ${id}`

/** Whether the user has pressed to follow this trader, or to stop it, and the service hasn't answered yet. */
export const useIsFollowUnderWay = (id: string) => useIsUnderWay(followOf(id))

/** What both have in common. */
const followingChange = (id: string, name?: string) => ({
  what: followOf(id),
  isToggle: true,
  about: { name, place: getMessage('ManageSubscribers.ManageSubscribeList.title') },
  tell(failure: unknown, about?: About) {
    // The list may be from before the user has changed it elsewhere.
    void reload(followingOf(signedInId()))
    tellOfFailure(failure, about)
  },
})
const isFollowed = async (userId: string, id: string) =>
  (await askOnce(followingOf(userId)))?.includes(id)

/**
 * As long as the list is on its way, a button may go by an older record and offer to follow whoever is followed
 * already. To do so again would end the news of their trades.
 */
async function followOnce(
  request: Parameters<typeof apiSubscribeUser>[0],
): Promise<ApiResult<{ success: boolean }>> {
  const userId = signedInId()
  if (!queryClient.getQueryData(followingOf(userId).queryKey)) {
    const isSameUser = rememberUser()
    const isDone = await isFollowed(userId, request.followee_id).catch(() => undefined)
    if (isDone) return [{ success: true }, undefined]
    // A request takes the token of its moment.
    if (isDone === undefined || !isSameUser()) return [undefined, {}]
  }
  return successOnly(apiSubscribeUser(request))
}

export const mutateFollowUser = ({ id, name, receive_notification = true }: FollowChange) =>
  sendOnce({
    ...followingChange(id, name),
    call: () => followOnce({ followee_id: id, receive_notification }),
    look: userId => isFollowed(userId, id),
    apply: userId => showFollowing(userId, id, addId(id)),
  })

export const mutateUnFollowUser = (id: string, name?: string) =>
  sendOnce({
    ...followingChange(id, name),
    call: () => successOnly(apiUnsubscribeUser({ followee_id: id })),
    look: async userId => !(await isFollowed(userId, id)),
    apply: userId => showFollowing(userId, id, removeId(id)),
  })

/** Whom the signed-in user follows. Every follow button reads this list, and changes it. */
export function useFollowingUser() {
  const { data, refetch } = useQuery(followingOf(useSignedInId()))
  return { simpleFollowingUsers: data, refetch }
}

/** Whether it is known whom the user follows. */
export const useIsFollowingKnown = () =>
  useCached<string[], boolean>(followingOf(useSignedInId()).queryKey, ids => ids !== undefined)

/**
 * One trader, for their follow button: the others aren't drawn again. Until the list is there, `known`
 * stands in, from a record that tells it too.
 */
export const useIsFollowing = (id: string, known = false) =>
  useCached<string[], boolean>(
    followingOf(useSignedInId()).queryKey,
    ids => ids?.includes(id) ?? known,
  )
