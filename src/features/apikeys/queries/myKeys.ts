import { isUnread } from '@/core/profiles/isUnread'
import type { ProfileKeySummary, UserProfile } from '@/core/profiles/profile'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useCached } from '@/core/query/useCached'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { meOf, reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'

/** The user's keys in the service's order; until they are there, why not. */
export function useMyKeys() {
  const load = useLoad({ ...meOf(useSignedInId()), select: ({ keys = [] }) => keys })
  return { ...load, keys: load.data }
}

/** One of them as it is now; nothing once it is deleted. */
export const useMyKey = (id: string) => useMyKeys().keys?.find(({ key_id }) => key_id === id)

const useMySummaries = <T>(select: (keys?: ProfileKeySummary[]) => T) =>
  useCached<UserProfile, T>(QueryCacheKeys.mine.getProfile(useSignedInId()), profile =>
    select(profile?.key_summary),
  )

/** What lies on a key, as far as the own profile, which the start loads, knows it. */
export const useHoldings = (keyId: string) =>
  useMySummaries(keys => keys?.find(row => String(row.key_id) === keyId && !isUnread(row)))

/** Whether the own profile is from before the service had read every key. */
export const useIsAnyUnread = () => useMySummaries(keys => keys?.some(isUnread))

/** Loads again what the list of keys shows: the keys, and what lies on them. */
export const reloadKeys = () => Promise.all([reloadMe(), reloadMyProfile()])
