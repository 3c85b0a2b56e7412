import { queryOptions, useQuery } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { quietDataOrThrow } from '@/core/http/results'
import { apiFetchUserProfile, type UserProfile } from '@/core/profiles/profile'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { reload } from '@/core/query/reload'
import { useLoadOf } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from './currentUser'
import { keptOfUser } from './userQuery'

export function myProfileOf(userId: string) {
  const queryKey = QueryCacheKeys.mine.getProfile(userId)
  return queryOptions({
    queryKey,
    ...keptOfUser(
      userId,
      // An empty answer says nothing new.
      async () =>
        (await quietDataOrThrow(apiFetchUserProfile(userId))) ??
        queryClient.getQueryData<UserProfile>(queryKey) ??
        {},
    ),
    refetchInterval: 3 * MINUTE,
  })
}

/** Loads the own profile again; worth waiting for, since it always settles. */
export const reloadMyProfile = () => reload(myProfileOf(signedInId()))

/** The own profile, with the portfolio. Screens that show prices as they move ask for it faster. */
export function useMyProfile(fast = false, faster = false) {
  const options = myProfileOf(useSignedInId())
  const query = useQuery({
    ...options,
    refetchInterval: fast ? (faster ? 3 * SECOND : 10 * SECOND) : options.refetchInterval,
  })
  const { data: myProfile, isLoading, isFetching } = query
  return { ...useLoadOf(options, query), myProfile, isLoading, isFetching }
}
