import { useQuery } from '@tanstack/react-query'
import { useFailure } from '@/core/query/failedLoads'
import { useSignedInId } from '@/core/session/currentUser'
import { meOf, reloadMe } from '@/core/session/useMe'
import { reloadMyProfile } from '@/core/session/useMyProfile'

/** The user's keys in the service's order; until they are there, why not. */
export function useMyKeys() {
  const query = meOf(useSignedInId())
  const { data: keys } = useQuery({ ...query, select: me => me.keys ?? [] })
  return { keys, failure: useFailure(query.queryKey) }
}

/** Loads again what the list of keys shows: the keys, and what lies on them. */
export const reloadKeys = () => Promise.all([reloadMe(), reloadMyProfile()])
