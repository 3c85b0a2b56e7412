import { useIsFocused } from '@react-navigation/native'
import { queryOptions, useQuery } from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { ApiFailure, dataOr, quietDataOrThrow, tellOfFailure } from '@/core/http/results'
import { apiFetchUserProfile, type UserProfile } from '@/core/profiles/profile'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { useLoadOf } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofViewer } from '@/core/session/userQuery'

const profileOtherKey = (id: string, viewerId: string) =>
  QueryCacheKeys.profileOther.getProfileOther(id, viewerId || undefined)

function profileOtherOf(id: string, viewerId: string) {
  const queryKey = profileOtherKey(id, viewerId)
  return queryOptions({
    queryKey,
    ...ofViewer(viewerId, async () => {
      const known = queryClient.getQueryData<UserProfile>(queryKey)
      const call = apiFetchUserProfile(id)
      // A profile that is there reloads by itself: only whoever waits for one hears of a refusal.
      const answer = await (known ? quietDataOrThrow(call) : dataOr(call, undefined))
      // An empty answer says nothing new.
      const profile = answer ?? known
      if (!profile) throw new ApiFailure()
      return profile
    }),
    enabled: id !== '',
    staleTime: 10 * SECOND,
  })
}

/** A user's public face, as the signed-in user or a guest may see it. */
export function useCacheGetProfileOther(id: string, mayFollow: (profile: UserProfile) => boolean) {
  const isFocused = useIsFocused()
  const options = profileOtherOf(id, useSignedInId())
  const query = useQuery({
    ...options,
    // There is nothing to follow in what the viewer doesn't see.
    refetchInterval: ({ state: { data } }) =>
      isFocused && data !== undefined && mayFollow(data) && 10 * SECOND,
  })
  // Whoever asks for a newer one hears why it doesn't come.
  const refetch = () => askOnce(options).then(() => {}, tellOfFailure)
  return { ...useLoadOf(options, query), refetch, profile: query.data, refetchProfile: refetch }
}

/** Shows what has changed between a viewer and a user, wherever the profile is open. */
export const reloadProfileOther = (id: string, viewerId: string) =>
  queryClient.invalidateQueries({ queryKey: profileOtherKey(id, viewerId) })

/** Changes what is shown of a user, wherever the profile is open. */
export const patchProfileOther = (id: string, viewerId: string, change: Partial<UserProfile>) =>
  patch<UserProfile>(profileOtherKey(id, viewerId), profile => profile && { ...profile, ...change })
