import type { UserProfile } from '@/core/profiles/profile'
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

const noHoldings = { total_value: 0, assets: [] }

/** What lies on a key, as the own profile tells, which the start loads. */
export const useHoldings = (keyId: string) =>
  useCached<UserProfile, Holdings | undefined>(
    QueryCacheKeys.mine.getProfile(useSignedInId()),
    profile =>
      profile && (profile.key_summary?.find(row => String(row.key_id) === keyId) ?? noHoldings),
  )

type Holdings = Pick<NonNullable<UserProfile['key_summary']>[number], 'total_value' | 'assets'>

/** Loads again what the list of keys shows: the keys, and what lies on them. */
export const reloadKeys = () => Promise.all([reloadMe(), reloadMyProfile()])
